import type { Translate } from '@core/content';

export const chatTexts = (t: Translate) => ({
  fileSent: t('Sent: ${name}', 'Enviado: ${name}'),
  inputLabel: t('Your message', 'Su mensaje'),
  inputPlaceholder: t('Type a message', 'Escriba un mensaje'),
  inputSubmitButtonLabel: t('Send', 'Enviar'),
  scrollToTop: t('Scroll to top', 'Ir al principio'),
  tavrinLogo: t('Virtual assistant', 'Asistente virtual'),
  title: 'Chat',
});
