import { cannotTell, type Translate } from '@core/content';

export const summaryTexts = (t: Translate) => ({
  summary: {
    sortTitle: t('Folders and sorting', 'Carpetas y orden'),
    compose: t('New message', 'Nuevo mensaje'),
    fileGrievance: t('File a grievance or appeal', 'Presentar una queja o apelación'),
    tryAgain: t('Try again', 'Intentar de nuevo'),
    row: {
      attachments: t('Has attachments', 'Con archivos adjuntos'),
      flagged: t('Flagged', 'Destacado'),
      moreActions: t('Actions for ${subject}', 'Acciones para ${subject}'),
      unread: t('Unread', 'No leído'),
    },
    errorNoEmail: {
      title: t('We need your email address', 'Necesitamos su correo electrónico'),
      body: t(
        'Add an email address to your profile to use messages. We use it to tell you when one arrives.',
        'Agregue un correo electrónico a su perfil para usar los mensajes. Lo usamos para avisarle cuando llegue uno.',
      ),
      link: t('Go to your profile', 'Ir a su perfil'),
    },
    errorNoEmailText: {
      title: t('We need a way to reach you', 'Necesitamos una forma de contactarle'),
      body: t(
        'Add an email address or a mobile number to your profile to use messages.',
        'Agregue un correo electrónico o un número de celular a su perfil para usar los mensajes.',
      ),
      link: t('Go to your profile', 'Ir a su perfil'),
    },
    errorSummaryFail: {
      title: t("We couldn't load your messages", 'No pudimos cargar sus mensajes'),
      body: t(
        "Please try again. If it can't wait, we are here to help.",
        'Inténtelo de nuevo. Si es urgente, estamos para ayudarle.',
      ),
      link: t('Contact us', 'Contáctenos'),
    },
    noMessages: {
      noMessages: t('No messages', 'No hay mensajes'),
      notSeeingMessages: t('Looking for a message?', '¿Busca un mensaje?'),
      checkOtherFolder: t('It may be in one of your other folders.', 'Puede estar en otra de sus carpetas.'),
    },
    archivedSuccessMessage: {
      title: t('Message archived', 'Mensaje archivado'),
      body: t('You can find it in your Archived folder.', 'Lo encontrará en su carpeta Archivados.'),
    },
    notSentMessage: {
      title: t('Message not sent', 'Mensaje no enviado'),
      body: t(
        'What you wrote is kept. Open it where you wrote it, and send it again.',
        'Conservamos lo que escribió. Ábralo donde lo escribió y envíelo de nuevo.',
      ),
    },
    unsettledMessage: {
      title: t('Was your message sent?', '¿Se envió su mensaje?'),
      body: cannotTell(t, 'Sent', 'Enviados'),
    },
    grievanceNotSentMessage: {
      title: t('Request not sent', 'Solicitud no enviada'),
      body: t(
        'Your answers are kept. Choose “File a grievance or appeal” to send it again.',
        'Conservamos sus respuestas. Elija “Presentar una queja o apelación” para enviarla de nuevo.',
      ),
    },
    grievanceUnsettledMessage: {
      title: t('Was your request sent?', '¿Se envió su solicitud?'),
      body: cannotTell(t, 'Sent', 'Enviados'),
    },
    sentSuccessMessage: {
      title: t('Message sent', 'Mensaje enviado'),
      body: t('We usually answer within two business days.', 'Solemos responder en dos días hábiles.'),
    },
    grievancesAppealsSuccessDrawer: {
      title: t('Thank you', 'Gracias'),
      hasBeenSubmitted: t('Your ${type} has been submitted.', 'Su ${type} se envió.'),
      responseGoal: t(
        'Our goal is to answer within 30 days. A copy of your request is in your Sent folder.',
        'Nuestra meta es responder en un plazo de 30 días. Hay una copia de su solicitud en la carpeta Enviados.',
      ),
      submitAnother: t('Submit another ${type}', 'Presentar otra ${type}'),
      contactUs: t('Contact us', 'Contáctenos'),
      appeal: t('appeal', 'apelación'),
      grievance: t('grievance', 'queja'),
    },
  },
  drawer: {
    folders: t('Folders', 'Carpetas'),
    folderWithUnread: t('${folder}, ${unread} unread', '${folder}, ${unread} sin leer'),
    sortBy: t('Sort by', 'Ordenar por'),
    sort: {
      newest: t('Newest first', 'Más recientes primero'),
      oldest: t('Oldest first', 'Más antiguos primero'),
      read: t('Read first', 'Leídos primero'),
      unread: t('Unread first', 'No leídos primero'),
      subject: t('Subject, A to Z', 'Asunto, de la A a la Z'),
      subjectReversed: t('Subject, Z to A', 'Asunto, de la Z a la A'),
    },
  },
});
