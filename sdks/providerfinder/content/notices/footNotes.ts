/*
 * Assembles the footnotes as a single list block of six texts, three of which end in a link to
 * their source. Link names and addresses come from sites, while the wording, with its years and
 * access dates, stands here.
 */
import { body, bullets, type Translate, webLink } from '@core/content';

import { sites } from '../sites';

/**
 * Accepts any entry of sites and returns its link under the key link, the name that the
 * placeholder in the source notes uses.
 */
const sourceLink = ({ address, domain }: (typeof sites)[keyof typeof sites]) => ({ link: webLink(domain, address) });

/**
 * The result is an array holding one block. listType comes after the spread so that it overrides
 * whatever list type bullets may set. The “$” signs in the last note have no brace after them and
 * so are no placeholders.
 */
export const footNoteContent = (t: Translate) => [
  {
    ...bullets(
      body(
        t(
          'These care options and symptoms are examples, not a complete list. When you can, ask your primary care provider first.',
          'Estas opciones de atención y estos síntomas son ejemplos, no una lista completa. Cuando pueda, consulte primero a su proveedor de atención primaria.',
        ),
      ),
      body(t('Pellora Online, internal data 2020.', 'Pellora Online, datos internos de 2020.')),
      body(
        t(
          'Survey of patient wait times and satisfaction (accessed July 2021): ${link}',
          'Encuesta sobre tiempos de espera y satisfacción de los pacientes (consultada en julio de 2021): ${link}',
        ),
        sourceLink(sites.telehealthSurvey),
      ),
      body(
        t(
          'Urgent care association, benchmarking report 2019 (accessed July 2021): ${link}',
          'Asociación de atención de urgencia, informe comparativo de 2019 (consultado en julio de 2021): ${link}',
        ),
        sourceLink(sites.urgentCareAssociation),
      ),
      body(
        t(
          'Business review, article on emergency room wait times (accessed July 2021): ${link}',
          'Revista de negocios, artículo sobre los tiempos de espera en las salas de emergencias (consultado en julio de 2021): ${link}',
        ),
        sourceLink(sites.businessReview),
      ),
      body(
        t(
          'Costs are ranked by your estimated out-of-pocket costs and by the average copays of plans. “$” is the lower cost and “$$$” the higher.',
          'Los costos se ordenan según los gastos de bolsillo estimados para usted y los copagos promedio de los planes. “$” es el costo más bajo y “$$$” el más alto.',
        ),
      ),
    ),
    listType: 'decimal',
  },
];
