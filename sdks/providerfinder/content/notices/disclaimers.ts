/*
 * Builds the legal and advisory notices of the provider finder, one per disclaimer id, in the
 * language that the given t yields. The caller passes t in, gets a plain object back and picks a
 * notice by its id. Each entry wraps its text with body in a content array, so a notice can grow
 * to several blocks without a change of shape. The English wording goes to t first and the Spanish
 * second.
 */
import { body, type Translate, webLink } from '@core/content';
import { type ContentBlock, ProviderFinder } from '@core/models';

/**
 * Destructuring takes just the runtime value, which the computed keys below need. The type has to
 * be written in full as ProviderFinder.DisclaimerId.
 */
const { DisclaimerId } = ProviderFinder;

/**
 * The Record return type makes the compiler demand an entry for every id, so a new DisclaimerId
 * without a text fails the build. DIRECTORY_ACCURACY carries a link: the key website1 must match
 * the placeholder in both wordings. Single quotes keep that placeholder, and the base URL in the
 * link's address, as literal text for later replacement.
 */
export const disclaimersContent = (t: Translate): Record<ProviderFinder.DisclaimerId, { content: ContentBlock[] }> => ({
  [DisclaimerId.COST_ESTIMATE]: {
    content: [
      body(
        t(
          'Cost estimates are based on past claims and on your benefits today. What you pay depends on the care that you receive, on other claims that reach us first and on your benefits on the day of your visit. An estimate is no promise of coverage.',
          'Los costos estimados se basan en reclamaciones anteriores y en sus beneficios actuales. Lo que pague dependerá de la atención que reciba, de otras reclamaciones que lleguen antes y de sus beneficios el día de su visita. Un costo estimado no garantiza la cobertura.',
        ),
      ),
    ],
  },
  [DisclaimerId.DIRECTORY_ACCURACY]: {
    content: [
      body(
        t(
          'Providers tell us their addresses, phone numbers, office hours and whether they accept new patients, and we update the directory every day. Details may have changed since. Before you go, call the provider’s office to confirm them. If something is wrong here, tell us from the provider’s page. ${website1}',
          'Los proveedores nos informan sus direcciones, teléfonos, horarios y si aceptan nuevos pacientes, y actualizamos el directorio todos los días. Los datos pueden haber cambiado desde entonces. Antes de ir, llame al consultorio del proveedor para confirmarlos. Si algo no es correcto, infórmenos desde la página del proveedor. ${website1}',
        ),
        {
          website1: webLink(
            t('How we keep the directory up to date', 'Cómo mantenemos actualizado el directorio'),
            '${FIND_CARE_SERVICE_BASE_URL}directory-accuracy',
          ),
        },
      ),
    ],
  },
  [DisclaimerId.NETWORK_STATUS]: {
    content: [
      body(
        t(
          'A provider may be in your plan’s network at one address and not at another. Ask the office whether it takes your plan before each visit, also when another provider refers you.',
          'Un proveedor puede estar en la red de su plan en una dirección y no en otra. Antes de cada visita, pregunte al consultorio si acepta su plan, también cuando otro proveedor le remita.',
        ),
      ),
    ],
  },
  [DisclaimerId.PRIOR_AUTHORIZATION]: {
    content: [
      body(
        t(
          'Some care needs our approval before you receive it. Ask your provider to request it; without it you may have to pay the full cost.',
          'Algunos servicios requieren nuestra aprobación antes de recibirlos. Pida a su proveedor que la solicite; sin ella, es posible que deba pagar el costo total.',
        ),
      ),
    ],
  },
  [DisclaimerId.PROVIDER_RATINGS]: {
    content: [
      body(
        t(
          'Ratings and reviews come from patients. They are their own opinions, not medical advice, and we do not change them.',
          'Las calificaciones y reseñas son de pacientes. Son sus propias opiniones, no consejos médicos, y no las modificamos.',
        ),
      ),
    ],
  },
});
