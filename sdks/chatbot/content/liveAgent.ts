/*
 * Builds the texts for waiting for a representative, chatting with one and ending either, in
 * English and Spanish. Several come in pairs, one for a named agent and one for the wait, as
 * ConfirmClose picks between confirmLeaveAgent and confirmStopWaiting.
 */
import type { Translate } from '@core/content';

/**
 * Only texts about an agent who has joined use ${name}, since during the wait there is no name to
 * fill in. The spaces around the unread text are part of it: they keep it apart from what is put
 * before and after it, such as a count, and trimming them would run the words together.
 */
export const liveAgentTexts = (t: Translate) => ({
  disconnect: {
    agentLeft: t('${name} left the chat at ${time}.', '${name} salió del chat (${time}).'),
    confirmLeaveAgent: t('Do you want to end your chat with ${name}?', '¿Quiere terminar su chat con ${name}?'),
    confirmStopWaiting: t(
      'Do you want to stop waiting for a representative?',
      '¿Quiere dejar de esperar a su representante?',
    ),
    leaveAgentChat: t('You left the chat with ${name} at ${time}.', 'Usted salió del chat con ${name} (${time}).'),
    leaveWaitingRoom: t('You stopped waiting at ${time}.', 'Usted dejó de esperar (${time}).'),
    transcript: t('You will find a transcript in your messages.', 'Encontrará una transcripción en sus mensajes.'),
    waitEnded: t('The wait for a representative ended at ${time}.', 'La espera terminó (${time}).'),
  },
  footer: {
    agent: {
      closeButton: t('End the chat with the representative', 'Terminar el chat con su representante'),
      scrollToBottom: t('Go to the newest message', 'Ir al mensaje más reciente'),
      typingIndicator: t('The representative is typing', 'Su representante está escribiendo'),
      unread: t(' unread messages. ', ' mensajes sin leer. '),
    },
    loading: {
      closeButton: t('Stop waiting', 'Dejar de esperar'),
      memberServices: t('Member Services', 'Servicios para Miembros'),
      waitingText: t('Finding a representative', 'Buscando a su representante'),
    },
  },
  profile: {
    agentDepartmentText: t('Your representative for', 'Su representante para'),
    introText: t('You are now chatting with', 'Ahora está chateando con'),
    surveyIntro: t('How was your chat?', '¿Qué le pareció el chat?'),
  },
  request: t('Live Agent', 'Quiero hablar con un representante'),
  transition: t('I’m connecting you with a representative.', 'Le estoy comunicando con su representante.'),
});
