import type { Translate } from '@core/content';

export const essentialExtras = (t: Translate) => ({
  essentialExtraBenefits: {
    apiErrorMessage: t(
      'We couldn’t load your extra benefits. Please try again.',
      'No pudimos cargar tus beneficios adicionales. Vuelve a intentarlo.',
    ),
    selfConfirmationPDFDocKey: t('forms/self-confirmation-en.pdf', 'forms/self-confirmation-es.pdf'),
    selfConfirmationPDFFileName: t('Self-Confirmation Form', 'Formulario de autoconfirmación'),
  },
});
