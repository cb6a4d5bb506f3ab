/*
 * Maps alert ids to the texts shown for them, in two groups: those the back end picks and those
 * the app adds. Both functions take t and return the same type, so their results can be looked up
 * or merged in the same way. Most entries are blocks whose sentence contains a named placeholder,
 * filled by the object passed to body with a web link. The link's address comes from sites and its
 * tag from the shared tag list, so neither is spelled out in the alerts themselves.
 */
import { body, h5, type Translate, webLink } from '@core/content';
import { type ContentBlock, ProviderFinder } from '@core/models';

import { PROVIDER_FINDER_TAGS } from '../../tags';
import { sites } from '../sites';

/**
 * Needed as a value for the computed keys; the annotation in AlertTexts uses the qualified type
 * name.
 */
const { AlertId } = ProviderFinder;
/**
 * Several alerts share a tag: both bariatric alerts use the Quarrow one, GanVire and Liberty
 * Dental use the dental vendor one, and two alerts use the behavioral health one. The tag alone
 * therefore does not tell which alert a link belongs to. Tags are the same in both languages,
 * while a link's visible text goes through t unless it is a bare domain.
 */
const TAGS = PROVIDER_FINDER_TAGS.ACTIONS;

/**
 * Partial, because not every alert id has a text here: a lookup can give undefined, and callers
 * must allow for that. They must also handle both forms, since PA_BEHAVIORAL_ALERT is a plain
 * string while the others are blocks. Placeholder names vary by entry (website, website1, strong2)
 * and have to match the keys given to body; strong2 takes an h5 block rather than a link.
 * VISITS_VALUE gets no value here, as the number of visits is not known to the builder; with 3,
 * the sentence would read "usually takes 3 visits".
 */
type AlertTexts = Partial<Record<ProviderFinder.AlertId, ContentBlock[] | string>>;

/** Alerts that the back end chooses. Some brands have their own text for one. */
export const alertsContent = (t: Translate): AlertTexts => ({
  [AlertId.PA_BARIATRIC_ALERT]: [
    body(
      t(
        'Your plan covers weight-loss surgery only at the centers of the Quarrow surgery program. Find one at ${website1}.',
        'Su plan cubre la cirugía para bajar de peso solo en los centros del programa de cirugía Quarrow. Encuentre uno en ${website1}.',
      ),
      { website1: webLink(sites.quarrow.domain, sites.quarrow.address, TAGS.QUARROW_PROCEDURE_CARVE_OUT_ALERT_LINK) },
    ),
  ],
  [AlertId.PA_BARIATRIC_REPLACEMENT_ALERT]: [
    body(
      t(
        'The Quarrow surgery program now arranges weight-loss surgery for your plan. Find a center at ${website1} before you schedule it.',
        'El programa de cirugía Quarrow ahora coordina la cirugía para bajar de peso para su plan. Busque un centro en ${website1} antes de programarla.',
      ),
      { website1: webLink(sites.quarrow.domain, sites.quarrow.address, TAGS.QUARROW_PROCEDURE_CARVE_OUT_ALERT_LINK) },
    ),
  ],
  [AlertId.PA_BEHAVIORAL_ALERT]: t(
    'Your plan does not cover behavioral health. If you have questions about your plan, contact member services.',
    'Su plan no cubre la salud conductual. Si tiene preguntas sobre su plan, comuníquese con Servicios para miembros.',
  ),
  [AlertId.PA_GANVIRE_DENTAL]: [
    body(
      t(
        'GanVire, an outside dental benefits company, manages part of your dental benefit. To find a dental professional, visit ${website1}.',
        'GanVire, una empresa externa de beneficios dentales, administra parte de su beneficio dental. Para encontrar un profesional dental, visite ${website1}.',
      ),
      { website1: webLink(sites.dentalVendor.domain, sites.dentalVendor.address, TAGS.DENTAL_VENDOR_ALERT_LINK) },
    ),
  ],
  [AlertId.PA_LIBERTY_DENTAL_NEW]: [
    body(
      t(
        'Liberty Dental manages parts of your dental benefit. To find a dental professional in your network, visit the ${website}.',
        'Liberty Dental administra parte de su beneficio dental. Para encontrar un profesional dental de su red, visite el ${website}.',
      ),
      {
        website: webLink(
          t('Liberty Dental website', 'sitio web de Liberty Dental'),
          sites.libertyDental.address,
          TAGS.DENTAL_VENDOR_ALERT_LINK,
        ),
      },
    ),
  ],
  [AlertId.PA_MSIP_BEHAVIORAL]: [
    body(
      t(
        'Brevant Behavioral Health Services provides behavioral health services for the Melvane State Indemnity Plan. To find a provider, visit ${website1}.',
        'Brevant Behavioral Health Services brinda los servicios de salud conductual del Melvane State Indemnity Plan. Para encontrar un proveedor, visite ${website1}.',
      ),
      {
        website1: webLink(
          sites.behavioralHealth.domain,
          sites.behavioralHealth.address,
          TAGS.BEHAVIOURAL_HEALTH_ALERT_LINK,
        ),
      },
    ),
  ],
  [AlertId.PA_NETWORK_NOTICE]: [
    body(
      t(
        '${strong2} Our listings change often. Before your visit, ask whether the provider is in your plan’s network. If not, you may pay more.',
        '${strong2} Nuestros listados cambian con frecuencia. Antes de su visita, pregunte si el proveedor está en la red de su plan. Si no lo está, podría pagar más.',
      ),
      { strong2: h5(t('Check your network.', 'Verifique su red.')) },
    ),
  ],
  [AlertId.PA_NY_COMMERCIAL_BH_PROVIDERS_SECURE]: [
    body(
      t(
        'If you cannot get a behavioral health appointment within 10 business days, we can help you find one. ${website1}',
        'Si no consigue una cita de salud conductual en un plazo de 10 días hábiles, podemos ayudarle a encontrar una. ${website1}',
      ),
      {
        website1: webLink(
          t('See how it works', 'Vea cómo funciona'),
          sites.behavioralHealth.address,
          TAGS.BEHAVIOURAL_HEALTH_ALERT_LINK,
        ),
      },
    ),
  ],
  [AlertId.PA_OSTREL_SUPPRESSION]: [
    body(
      t(
        'Your medical benefits are with Ostrel Health. To find medical care, go to ${website1}.',
        'Sus beneficios médicos son de Ostrel Health. Para encontrar atención médica, visite ${website1}.',
      ),
      { website1: webLink(sites.ostrel.domain, sites.ostrel.address, TAGS.OSTREL_MEDICAL_ALERT_LINK) },
    ),
  ],
  [AlertId.PA_VESKOR_VISION]: [
    body(
      t(
        'Veskor, an outside vision benefits company, manages part of your vision benefit. To find an eye care professional, visit ${website1}.',
        'Veskor, una empresa externa de beneficios de la vista, administra parte de su beneficio de la vista. Para encontrar un profesional de la vista, visite ${website1}.',
      ),
      { website1: webLink(sites.visionVendor.domain, sites.visionVendor.address, TAGS.VISION_VENDOR_ALERT_LINK) },
    ),
  ],
});

/** Alerts that the app adds itself. */
export const staticAlertsContent = (t: Translate): AlertTexts => ({
  [AlertId.PA_MORE_THAN_ONE_VISIT_COST_MESSAGE]: [
    body(
      t(
        'This procedure usually takes ${VISITS_VALUE} visits. The estimate covers all of them.',
        'Este procedimiento suele requerir ${VISITS_VALUE} visitas. El costo estimado las incluye todas.',
      ),
    ),
  ],
});
