/*
 * Holds the wording in which the commercial line and its brands differ from the shared texts, in
 * English and Spanish. commercialContent is the part for the line as a whole and for one state.
 * The BrandText values are small changes that the rows of the brand table combine; brandContent
 * merges a row's changes with the brand name into one override tree per language, which
 * BrandingContext lays over the line's tree.
 */
import { body, inBothLanguages, type Translate, webLink } from '@core/content';
import { type Brand, Business, State } from '@core/models';
import { FromType } from '@core/models/messageCenter';
import { deepmerge } from '@core/utils';

import { site } from '../shared/appConfig/sites';
import { type AreaOverrides, type ContentOverrideTree, onlyFor } from '../shared/content/mergeContentOverrides';

/**
 * The two results are spread into one object, which joins them at the top level only. If both held
 * the same top-level key, the later one would replace the earlier one whole instead of merging
 * with it.
 */
export const commercialContent: ContentOverrideTree = inBothLanguages((t) => ({
  ...onlyFor(Business.COMMERCIAL, {
    app: { webViewHeaderTitle: { virtualVisit: t('Virtual Care', 'Cuidado médico virtual') } },
    dashboard: {
      section: {
        pharmacy: {
          subtitle: t(
            'Home delivery is a simple, affordable way to get your prescriptions at your door.',
            'La entrega a domicilio es una forma sencilla y económica de recibir sus medicamentos en casa.',
          ),
        },
      },
    },
  }),
  ...onlyFor(State.NY, {
    claims: {
      fraudNotice: t(
        'Under New York law, knowingly filing a claim with false or misleading information is insurance fraud, which is a crime and can also lead to civil penalties.',
        'Según la ley de Nueva York, presentar a sabiendas una reclamación con información falsa o engañosa es fraude de seguros, un delito que también puede dar lugar a sanciones civiles.',
      ),
    },
  }),
}));

/** One change that a brand makes to the texts of a feature. */
export type BrandText = (t: Translate) => AreaOverrides;

/**
 * Merges the texts in array order, starting from the brand name, which is the same in both
 * languages. For Brand.ARVELLA the name comes first, then the messageCenter sender, then the
 * providerFinder alert. Without texts, the name alone is the override.
 */
export function brandContent(brand: Brand, brandName: string, texts: BrandText[] = []): ContentOverrideTree {
  const names: AreaOverrides = { dashboard: { brandName }, idCard: { brandName } };
  return inBothLanguages((t) =>
    onlyFor(
      brand,
      texts.reduce((areas, text) => deepmerge(areas, text(t)), names),
    ),
  );
}

/**
 * Keeps the path to the sender names in one place. The keys are sender types, and the values are
 * the names shown for them.
 */
const senders = (fromType: Record<string, string>): AreaOverrides => ({ messageCenter: { fromType } });

export const memberServicesSender: BrandText = (t) =>
  senders({ customerSupport: t('Member Services', 'Servicios para miembros') });

export const melvaneSender: BrandText = (t) =>
  senders({ customerSupport: t('Melvane Support', 'Asistencia de Melvane') });

/**
 * Sets two senders in one change: customerSupport, which the other sender texts also set, and the
 * one keyed by FromType.RHI.
 */
export const quillonSenders: BrandText = (t) =>
  senders({
    customerSupport: t('Quillon Support', 'Asistencia de Quillon'),
    [FromType.RHI]: t('Quillon Wellness', 'Bienestar de Quillon'),
  });

/**
 * Each alert sits under a key of its own below the same path, so a deep merge can put alerts from
 * separate texts side by side.
 */
const finderAlerts = (alerts: Record<string, unknown>): AreaOverrides => ({
  providerFinder: { useAlertsContent: { alerts } },
});

/**
 * Works in two steps: the brand table fixes the contact address, and brandContent later supplies
 * the translator for each language. The ${website1} in the sentences stands in ordinary quotes, so
 * JavaScript leaves it as text. Its name has to match the key given to body in both languages, or
 * the link has no place in the sentence.
 */
export const behavioralHealthAlert =
  (contactUrl: string): BrandText =>
  (t) =>
    finderAlerts({
      PA_BEHAVIORAL_ALERT: [
        body(
          t(
            'Your plan does not cover behavioral health. If you have questions about your plan, contact ${website1}.',
            'Su plan no cubre la salud conductual. Si tiene preguntas sobre su plan, comuníquese con ${website1}.',
          ),
          { website1: webLink(t('member services', 'Servicios para miembros'), contactUrl) },
        ),
      ],
    });

/**
 * The path picks the brand's page on the vendor's site. It is joined to the host with nothing in
 * between, so it must begin with a slash, as '/arvelle' does. The ${website} placeholder must
 * match the key of the link below it.
 */
export const dentalVendorAlert =
  (path: string): BrandText =>
  (t) =>
    finderAlerts({
      PA_LIBERTY_DENTAL_NEW: [
        body(
          t(
            'Liberty Dental manages parts of your dental benefit. To find a dental professional in your network, visit the ${website}.',
            'Liberty Dental administra parte de su beneficio dental. Para encontrar un profesional dental de su red, visite el ${website}.',
          ),
          {
            website: webLink(
              t('Liberty Dental website', 'sitio web de Liberty Dental'),
              site('www.dental-plan.example')(path),
            ),
          },
        ),
      ],
    });

/**
 * This state condition ends up inside the brand condition that brandContent adds, so the two
 * selectors are nested and the message is bound to both.
 */
export const kentuckyVisionMessage: BrandText = (t) =>
  onlyFor(State.KY, {
    benefits: {
      benefitSSOCard: {
        visionMessage: t(
          'Your vision plan includes pediatric coverage, which applies to anyone on the plan aged 20 or younger.',
          'Su plan de la vista incluye cobertura pediátrica, que se aplica a cualquier persona del plan de 20 años o menos.',
        ),
      },
    },
  });

/**
 * Ignores the translator because the store link is the same in both languages. It is still a
 * function so that it fits in a row's texts like the others.
 */
export const plimsaStoreLink: BrandText = () => ({
  benefits: {
    nonStrategicSourceSystemsBenefits: {
      benefitGroups: { overTheCounter: { storeLink: site('www.pharmacy-store.example')('/otchs/plimsa') } },
    },
  },
});
