/*
 * Builds the notices shown in place of the provider search when care must be found elsewhere. Each
 * notice is a list of blocks, and links are put into a sentence through a named placeholder whose
 * value is passed to body beside the text. The medSuppression blocks also serve the information
 * drawer, so they must read well in both places.
 */
import { appLink, body, h2, type Translate, webLink } from '@core/content';
import { AppUrl } from '@core/models';

import { sites } from '../sites';

/**
 * Built once outside the function because nothing in it depends on the language: the link's text
 * is the domain itself. Both Ostrel notices use this same object.
 */
const ostrelSite = webLink(
  sites.ostrel.domain,
  sites.ostrel.address,
  `Find Care - Search - Ostrel Health Alert - ${sites.ostrel.domain} Link`,
);

/**
 * The key passed to body must match the placeholder, here link. The words of the app link continue
 * the sentence, hence the lower case "contact us".
 */
export const suppression = (t: Translate) => ({
  ostrelMedicalAlertContent: {
    errorMessage: [
      body(
        t(
          'Your medical benefits are with Ostrel Health. To find medical care, go to ${link}',
          'Sus beneficios médicos son de Ostrel Health. Para encontrar atención médica, visite ${link}',
        ),
        { link: ostrelSite },
      ),
    ],
  },
  providerFinderSuppression: {
    default: [
      body(
        t(
          'Find care is not available. So please ${link}.',
          'La búsqueda de atención no está disponible. Por favor, ${link}.',
        ),
        { link: appLink(t('contact us', 'comuníquese con nosotros'), AppUrl.CONTACT_US) },
      ),
    ],
    medSuppression: [
      h2(
        t(
          'Important Information for Medicare Supplement Insurance customers',
          'Información importante para los clientes del seguro complementario de Medicare',
        ),
      ),
      body(
        t(
          'You can see any provider who accepts Medicare assignment. To find one near you, use the national Medicare provider comparison tool. ${link}',
          'Puede consultar a cualquier proveedor que acepte la asignación de Medicare. Para encontrar uno cerca de usted, use la herramienta nacional de comparación de proveedores de Medicare. ${link}',
        ),
        {
          link: webLink(
            t('Go to Medicare Provider Finder', 'Ir al buscador de proveedores de Medicare'),
            sites.medicare.address,
            `Find Care - Search - Medicare Suppression Alert - ${sites.medicare.domain} Link`,
          ),
        },
      ),
    ],
    ostrelMedical: [
      body(
        t(
          'To find care using your Ostrel Health medical benefits, go to ${link}',
          'Para encontrar atención con sus beneficios médicos de Ostrel Health, visite ${link}',
        ),
        { link: ostrelSite },
      ),
    ],
  },
});
