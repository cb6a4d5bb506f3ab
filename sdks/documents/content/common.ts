import type { Translate } from '@core/content';

export const commonTexts = (t: Translate) => ({
  downloadFileError: {
    errorTitle: t("We couldn't open this document", 'No pudimos abrir este documento'),
    errorBody: t(
      'Please try again. If it still does not open, we can send you a copy.',
      'Inténtelo de nuevo. Si aún no se abre, podemos enviarle una copia.',
    ),
    errorLabel: t('Contact us', 'Contáctenos'),
  },
});
