/*
 * Holds the kit's texts in English and Spanish as one tree, grouped by the component that shows
 * them. Each t call pairs the English wording with the Spanish one, in that order, so a text can't
 * be added in one language only through t. A bare string, such as the time separator, serves both
 * languages. The English side is the base that useComponentsContent reads, and the Spanish side
 * can be laid over it as overrides. Placeholders such as ${minDate} stand in ordinary quotes, so
 * they stay literal here and are filled in later. Their names must match in both languages,
 * because values are found by name.
 */
import { inBothLanguages } from '@core/content';

/** The kit's own texts, by component. */
export const kitContent = inBothLanguages((t) => ({
  alert: { close: t('Close', 'Cerrar') },
  attachmentActionSheet: {
    camera: t('Take a photo', 'Tomar una foto'),
    close: t('Close', 'Cerrar'),
    document: t('Choose a document', 'Elegir un documento'),
    gallery: t('Choose from your photos', 'Elegir de sus fotos'),
    title: t('Add a file', 'Agregar un archivo'),
  },
  button: { externalLinkAccessibilitySuffix: t('Opens in a new window', 'Se abre en una ventana nueva') },
  datePicker: {
    close: t('Cancel', 'Cancelar'),
    dateOutOfRange: t(
      'Enter a date from ${minDate} to ${maxDate}.',
      'Ingrese una fecha entre ${minDate} y ${maxDate}.',
    ),
    invalidDate: t('This date does not exist.', 'Esta fecha no existe.'),
    invalidFormat: t('Enter the date as MM/DD/YYYY.', 'Ingrese la fecha como MM/DD/AAAA.'),
    locale: t('en-US', 'es-US'),
    next: t('Next month', 'Mes siguiente'),
    pickDateFromCalendar: t('Open the calendar', 'Abrir el calendario'),
    placeholder: t('MM/DD/YYYY', 'MM/DD/AAAA'),
    previous: t('Previous month', 'Mes anterior'),
    save: t('Done', 'Listo'),
    selectSingle: t('Choose a day', 'Elija un día'),
    year: t('Year', 'Año'),
  },
  documentUploader: {
    currentTotalSize: t('${currentSize} of ${maxSize} used', '${currentSize} de ${maxSize} en uso'),
    goToSettingsLink: t('Go to settings', 'Ir a la configuración'),
  },
  dropZone: {
    button: t('Select files', 'Seleccionar archivos'),
    dragActive: t('Drop your files here', 'Suelte sus archivos aquí'),
    subtitle: t('Choose files from this device', 'Elija archivos de este dispositivo'),
    title: t('Add your documents', 'Agregue sus documentos'),
  },
  dynamicField: {
    characterLimit: t('${remaining} of ${limit} characters left', 'Quedan ${remaining} de ${limit} caracteres'),
  },
  entryCards: { delete: t('Delete', 'Eliminar') },
  entryTable: { action: t('Action', 'Acción'), delete: t('Delete', 'Eliminar') },
  errorBoundary: {
    defaultMessage: t('We couldn’t show this. Please try again.', 'No pudimos mostrar esto. Inténtelo de nuevo.'),
    retryButton: t('Try again', 'Intentar de nuevo'),
    title: t('Something went wrong', 'Algo salió mal'),
  },
  expandableAction: { collapse: t('Show less', 'Ver menos'), expand: t('Show more', 'Ver más') },
  filesList: { delete: t('Delete', 'Eliminar'), header: t('Your files', 'Sus archivos') },
  goDigitalCard: {
    button: t('Go paperless', 'Elegir documentos digitales'),
    subtitle: t(
      'Get your plan documents online as soon as they are ready.',
      'Reciba los documentos de su plan en línea en cuanto estén listos.',
    ),
    title: t('Less paper, less waiting', 'Menos papel, menos espera'),
  },
  goDigitalDialog: {
    accept: t('Go paperless', 'Elegir documentos digitales'),
    acknowledgement: t(
      'I agree to get these documents online instead of by mail. I can change this at any time.',
      'Acepto recibir estos documentos en línea en vez de por correo. Puedo cambiarlo en cualquier momento.',
    ),
    body: t(
      'We will email you whenever a new document is ready. These will no longer come by mail:',
      'Le avisaremos por correo electrónico cuando haya un documento nuevo. Ya no le enviaremos por correo postal:',
    ),
    cancel: t('Not now', 'Ahora no'),
    email: t('Email address', 'Correo electrónico'),
    emailHint: t('We have no email address for you yet.', 'Todavía no tenemos su correo electrónico.'),
    failed: t('We couldn’t save your choice. Please try again.', 'No pudimos guardar su elección. Inténtelo de nuevo.'),
    invalidEmail: t('Enter an email address like name@example.com.', 'Ingrese un correo como nombre@example.com.'),
    notAcknowledged: t('Please check the box to agree.', 'Marque la casilla para aceptar.'),
    preferences: {
      BILLING: t('Bills', 'Facturas'),
      COMMUNICATION: t('Letters about your plan', 'Cartas sobre su plan'),
      EOB: t('Explanations of benefits', 'Explicaciones de beneficios'),
      IDCARD: t('ID cards', 'Tarjetas de identificación'),
      LANGUAGE: t('Notices in your language', 'Avisos en su idioma'),
      NOTIFICATION: t('Notifications', 'Notificaciones'),
    },
    title: t('Go paperless', 'Elija documentos digitales'),
  },
  loading: { label: t('Loading', 'Cargando') },
  maintenance: {
    message: t(
      'We are working on this page. Please come back a little later.',
      'Estamos trabajando en esta página. Vuelva un poco más tarde.',
    ),
    title: t('Down for maintenance', 'En mantenimiento'),
  },
  questionnaireForm: {
    invalidDate: t('Enter the date as MM/DD/YYYY.', 'Ingrese la fecha como MM/DD/AAAA.'),
    invalidEmail: t('Enter an email address like name@example.com.', 'Ingrese un correo como nombre@example.com.'),
    invalidNumber: t('Enter a whole number.', 'Ingrese un número entero.'),
    invalidPhone: t('Enter a phone number with ten digits.', 'Ingrese un número de teléfono de diez dígitos.'),
    invalidTime: t('Enter a valid time.', 'Ingrese una hora válida.'),
  },
  screenError: {
    fileTooLargeError: t(
      'This file is too large. A file can have up to ${maxUploadSize}.',
      'Este archivo es demasiado grande. Un archivo puede tener hasta ${maxUploadSize}.',
    ),
    invalidFileTypeError: t(
      'We can’t accept this type of file. Please choose another one.',
      'No podemos aceptar este tipo de archivo. Elija otro.',
    ),
    networkOfflineMessage: t(
      'You seem to be offline. Check your connection and try again.',
      'Parece que no tiene conexión. Revísela e inténtelo de nuevo.',
    ),
    permissionDeniedMessage: t(
      'The app has no permission to do this. You can allow it in your settings.',
      'La aplicación no tiene permiso para hacer esto. Puede darlo en la configuración.',
    ),
    retryAction: t('Try again', 'Intentar de nuevo'),
    serverErrorMessage: t(
      'Our service isn’t answering right now. Please try again in a few minutes.',
      'Nuestro servicio no responde en este momento. Inténtelo de nuevo en unos minutos.',
    ),
    title: t('We couldn’t load this page', 'No pudimos cargar esta página'),
    totalSizeExceededError: t(
      'Together, your files are too large. They can have up to ${maxUploadSize}.',
      'En conjunto, sus archivos son demasiado grandes. Pueden tener hasta ${maxUploadSize}.',
    ),
    unknownErrorMessage: t('Something went wrong. Please try again.', 'Algo salió mal. Inténtelo de nuevo.'),
  },
  snackbar: { close: t('Close notification', 'Cerrar notificación') },
  stepNavigationButtons: {
    continueButton: t('Continue', 'Continuar'),
    previousButton: t('Back', 'Atrás'),
    // The screen's own way back leaves the form.
    previousButtonAccessibilityLabel: t('Back to the previous step', 'Atrás, al paso anterior'),
    submitButton: t('Submit', 'Enviar'),
    submittingButton: t('Submitting…', 'Enviando…'),
  },
  textLink: { externalLinkAccessibilitySuffix: t('Opens in a new window', 'Se abre en una ventana nueva') },
  timePicker: {
    hour: t('Hour', 'Hora'),
    minute: t('Minute', 'Minuto'),
    periodAM: t('AM', 'a. m.'),
    periodPM: t('PM', 'p. m.'),
    timeSeparator: ':',
  },
  unsavedChanges: {
    leave: t('Discard', 'Descartar'),
    message: t('Your answers won’t be saved.', 'Sus respuestas no se guardarán.'),
    stay: t('Keep going', 'Continuar'),
    title: t('Leave without sending?', '¿Desea salir sin enviar?'),
  },
}));

/**
 * Taken from the English side, so the section names that useComponentsContent accepts, and the
 * shape of a provider's overrides, follow the tree without a second declaration. Renaming a key
 * changes this type, and uses of the old name then fail to compile. When formatLabelJsx fills a
 * text, a placeholder whose name has no value stays visible, for example as ${maxSize}, so a
 * renamed placeholder needs the same change where its value is passed.
 */
export type KitContent = typeof kitContent.EN;
