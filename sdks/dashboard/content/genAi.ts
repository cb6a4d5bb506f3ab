import type { Translate } from '@core/content';

export const genAiTexts = (t: Translate) => ({
  genAiContent: {
    title: t('Meet your virtual assistant', 'Conozca a su asistente virtual'),
    virtualAssistant: t('Virtual assistant', 'Asistente virtual'),
    subtitle: t('Ask anything about your plan', 'Pregunte lo que quiera sobre su plan'),
    genAiWelcomeDrawer: { beta: t('Beta', 'Beta') },
  },
});
