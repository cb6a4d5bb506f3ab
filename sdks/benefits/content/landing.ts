/*
 * Supplies the wording for the benefits landing page, the static benefits page and the advice
 * shown when a search finds nothing. Most values go through t as an English and Spanish pair,
 * while symbols and the OK label are the same in both languages. The dental, transportation and
 * vision sections pair a title with a list of content blocks, stored under a key taken from the
 * enum. Those lists start out empty and share one array.
 */
import type { Translate } from '@core/content';
import type { ContentBlock } from '@core/models';

/**
 * The values double as property names inside benefitsStatic, so code can reach a section's blocks
 * through the enum instead of a typed-out string. Changing a value renames the property in the
 * content object and in the types derived from it.
 */
export enum BenefitsContentKey {
  /**
   * Resolves to benefitsStatic.dentalBenefits.dentalBenefitsContent; the other two members work
   * the same way in their own sections.
   */
  DENTAL_BENEFITS_CONTENT_KEY = 'dentalBenefitsContent',
  TRANSPORTATION_BENEFITS_CONTENT_KEY = 'transportationBenefitsContent',
  VISION_BENEFITS_CONTENT_KEY = 'visionBenefitsContent',
}

/**
 * One array stands behind four slots: the three benefit sections and planDocuments. Give a slot a
 * new array to fill it; pushing into this one would make the same block appear in every slot that
 * still refers to it. The annotation matters too, since a bare empty literal would not tell the
 * derived content type that the elements are ContentBlock.
 */
const filledByBrand: ContentBlock[] = [];

/**
 * The bracketed keys in benefitsStatic are computed from the enum, and TypeScript still sees them
 * as known properties because enum members have literal types. The suggestions are separate t
 * calls within a plain array, so a new tip is added as one more pair and the two languages cannot
 * differ in length.
 */
export const landing = (t: Translate) => ({
  benefitsLanding: {
    alertDescription: t(
      "Are you sure you don't want to learn about the key features of your new plan? Just in case, we'll remind you again next year.",
      '¿Estás seguro de que no quieres conocer las características importantes de tu nuevo plan? Por si acaso, te lo recordaremos de nuevo el próximo año.',
    ),
    alertTitle: t('Are you sure?', '¿Estás seguro?'),
    buttonText: t('Essential Extras', 'Extras Esenciales'),
    cancel: t('Cancel', 'Cancelar'),
    closeIcon: t('Alert Dismiss button', 'Botón de descartar alerta'),
    heading: t(
      'Select a plan to view benefits and plan usage.',
      'Selecciona un plan para ver los beneficios y el uso del plan.',
    ),
    learnMore: t('Learn More', 'Más información'),
    learnNewPlan: t('Learn about your new plan', 'Conoce tu nuevo plan'),
    newPlanDescription: t(
      'Learn about your new plan which includes virtual options and $0 cost benefits.',
      'Conoce tu nuevo plan que incluye opciones virtuales y beneficios con costo $0.',
    ),
    noActiveCoverages: {
      subtext: t(
        'It looks like you don’t have an active benefit plan. Only active plans are displayed here. To view inactive, future or termed plans, please visit the website.',
        'Parece que no tienes un plan de beneficios activo. Aquí solo se muestran los planes activos. Para ver planes inactivos, futuros o a término, visita el sitio web.',
      ),
      title: t('No active benefits plan', 'No hay plan de beneficios activo'),
    },
    ok: 'OK',
    programsTitle: t('Programs', 'Programas'),
    supplementalBenefits: t('Supplemental Benefits', 'Beneficios suplementarios'),
    title: t('Benefits', 'Beneficios'),
  },
  benefitsStatic: {
    dentalBenefits: {
      [BenefitsContentKey.DENTAL_BENEFITS_CONTENT_KEY]: filledByBrand,
      title: t('Dental Benefits', 'Beneficios dentales'),
    },
    description: t(
      'See what your plan covers, and how to get the care you need.',
      'Consulte qué cubre su plan y cómo recibir la atención que necesita.',
    ),
    planDocuments: filledByBrand,
    planLink: '',
    publicSiteLink: t('See all your benefits on our website', 'Ver todos sus beneficios en línea'),
    title: t('Your Plan Benefits', 'Los beneficios de su plan'),
    transportationBenefits: {
      [BenefitsContentKey.TRANSPORTATION_BENEFITS_CONTENT_KEY]: filledByBrand,
      title: t('Transportation Benefits', 'Beneficios de transporte'),
    },
    visionBenefits: {
      [BenefitsContentKey.VISION_BENEFITS_CONTENT_KEY]: filledByBrand,
      title: t('Vision Benefits', 'Beneficios de la vista'),
    },
  },
  findBenefitsWrapperContent: { accessibilityLabels: { quickSearchClick: t('View benefit', 'Ver beneficio') } },
  noBenefitFoundSuggestion: {
    bulletSymbol: '•',
    suggestion: t('Suggestions:', 'Sugerencias:'),
    suggestions: [
      t('Check for misspellings or typos', 'Revisa errores ortográficos o tipográficos'),
      t('Try different keywords', 'Intenta con diferentes palabras clave'),
      t('Try more general keywords', 'Intenta con palabras clave más generales'),
    ],
  },
  priorAuthorization: { title: t('Authorizations & Referrals', 'Autorizaciones y Referencias') },
});
