import type { Translate } from '@core/content';

export const modalTexts = (t: Translate) => ({
  confirmClose: { confirm: t('Yes, end it', 'Sí, terminar'), deny: t('No, stay', 'No, quedarme') },
});
