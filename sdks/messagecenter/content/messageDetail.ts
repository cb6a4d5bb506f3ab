import type { Translate } from '@core/content';

export const messageDetailTexts = (t: Translate) => ({
  downloadAttachmentAccessibility: t('Download', 'Descargar'),
  downloadCompleteNotification: t('Your attachment was downloaded.', 'Su archivo adjunto se descargó.'),
  expired: t('This conversation has been closed.', 'Esta conversación se cerró.'),
  followUp: t('Follow up in a new message', 'Continuar en un mensaje nuevo'),
  openDrawerTitle: t('Attachments', 'Archivos adjuntos'),
  replySent: t('Your reply was sent.', 'Su respuesta se envió.'),
  viewAttachments: t('View ${count} attachments', 'Ver ${count} archivos adjuntos'),
  yourReply: t('Your reply', 'Su respuesta'),
  umgaNoticeMessage: {
    readThisLetterButtonTitle: t('Read this letter', 'Leer esta carta'),
    downloadCompleteNotification: t('Your letter was downloaded.', 'Su carta se descargó.'),
  },
  chatHoursDrawer: {
    drawerTitle: t('Live chat', 'Chat en vivo'),
    closed: t(
      'Live chat is closed right now. Our hours are:',
      'El chat en vivo está cerrado en este momento. Nuestro horario es:',
    ),
    tryLater: t("I'll try later", 'Lo intentaré más tarde'),
  },
  careOpportunity: {
    doNow: t('What you can do now', 'Lo que puede hacer ahora'),
    cards: {
      findCare: {
        title: t('Book a visit', 'Programe una cita'),
        details: t('Find a doctor or lab near you.', 'Busque un médico o laboratorio cercano.'),
      },
      medication: {
        title: t('Price a medication', 'Cotice un medicamento'),
        details: t('Compare pharmacies and save.', 'Compare farmacias y ahorre.'),
      },
      preventiveCare: {
        title: t('Check your preventive care', 'Revise su atención preventiva'),
        details: t('See which tests and shots are due.', 'Vea qué pruebas y vacunas le tocan.'),
      },
    },
    contact: t(
      'Questions? A member of our team can help.',
      '¿Tiene preguntas? Alguien de nuestro equipo puede ayudarle.',
    ),
    liveChat: t('Start a live chat', 'Iniciar un chat en vivo'),
    feedbackQuestion: t('Will you follow this suggestion?', '¿Seguirá esta sugerencia?'),
    accept: t('I will do this', 'Lo haré'),
    decline: t('No, thank you', 'No, gracias'),
    feedbackFailed: t(
      "We couldn't save your answer. Please try again.",
      'No pudimos guardar su respuesta. Inténtelo de nuevo.',
    ),
    feedbackThanks: t('Thank you for your feedback.', 'Gracias por su opinión.'),
  },
});
