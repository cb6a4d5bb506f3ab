import type { Translate } from '@core/content';

export const benefitSummary = (t: Translate) => ({
  benefitSummary: {
    pediatricAdultsMemberMessage: t(
      'This vision plan covers children only. Select a child on your plan to see their benefits.',
      'Este plan de la vista solo cubre a menores. Selecciona a un menor de tu plan para ver sus beneficios.',
    ),
    // As the back end words them at the end of an amount.
    perBenefitYear: t('per benefit year', 'por año de beneficios'),
    perCalenderYear: t('per calendar year', 'por año calendario'),
    tryAgain: t(
      'We couldn’t load this information. Please try again.',
      'No pudimos cargar esta información. Vuelve a intentarlo.',
    ),
  },
});
