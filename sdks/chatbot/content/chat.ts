/*
 * Builds the texts of the main chat view, from the names of the speakers to the input field and
 * its labels, in English and Spanish.
 */
import type { Translate } from '@core/content';

/**
 * The 1,000 in inputLimit is plain text and not a placeholder, so another limit means editing both
 * wordings. The title skips `t` because it reads the same in both languages.
 */
export const chatTexts = (t: Translate) => ({
  agent: t('Representative', 'Representante'),
  assistant: t('Assistant', 'Asistente'),
  callAdvocate: t('Call ${name}, your health advocate', 'Llamar a ${name}, de su asesoría de salud'),
  choices: t('Choices: ${choices}', 'Opciones: ${choices}'),
  coordinatorMessages: t(
    'Messages from your care coordinator: ${count}',
    'Mensajes de quien coordina su atención: ${count}',
  ),
  coordinatorRequest: t('I’d like to chat with my care coordinator', 'Quiero chatear con quien coordina mi atención'),
  fileSent: t('Sent: ${name}', 'Enviado: ${name}'),
  inputLabel: t('Your message', 'Su mensaje'),
  inputLimit: t('A message can have up to 1,000 characters.', 'Un mensaje puede tener hasta 1,000 caracteres.'),
  inputPlaceholder: t('Type a message', 'Escriba un mensaje'),
  inputSubmitButtonLabel: t('Send', 'Enviar'),
  scrollToTop: t('Scroll to top', 'Ir al principio'),
  suggestions: t('Suggestions', 'Sugerencias'),
  tavrinLogo: t('Virtual assistant', 'Asistente virtual'),
  title: 'Chat',
  you: t('You', 'Usted'),
});
