import { inBothLanguages } from '@core/content';

/** The kit's own texts, by component. */
export const kitContent = inBothLanguages((t) => ({
  attachmentActionSheet: {
    camera: t('Take a photo', 'Tomar una foto'),
    close: t('Close', 'Cerrar'),
    document: t('Choose a document', 'Elegir un documento'),
    gallery: t('Choose from your photos', 'Elegir de sus fotos'),
    title: t('Add a file', 'Agregar un archivo'),
  },
  button: { externalLinkAccessibilitySuffix: t('Opens in a new window', 'Se abre en una ventana nueva') },
  datePicker: {
    close: t('Close', 'Cerrar'),
    dateIsDisabled: t('This day is not available', 'Este día no está disponible'),
    dateOutOfRange: t(
      'Enter a date from ${minDate} to ${maxDate}.',
      'Ingrese una fecha entre ${minDate} y ${maxDate}.',
    ),
    hour: t('Hour', 'Hora'),
    invalidDate: t('This date does not exist.', 'Esta fecha no existe.'),
    invalidFormat: t('Enter the date as MM/DD/YYYY.', 'Ingrese la fecha como MM/DD/AAAA.'),
    locale: t('en', 'es'),
    minute: t('Minute', 'Minuto'),
    mustBeBetween: t('Choose a day from ${minDate} to ${maxDate}', 'Elija un día entre ${minDate} y ${maxDate}'),
    mustBeHigherThan: t('Choose a day after ${date}', 'Elija un día posterior al ${date}'),
    mustBeLowerThan: t('Choose a day before ${date}', 'Elija un día anterior al ${date}'),
    next: t('Next month', 'Mes siguiente'),
    notAccordingToDateFormat: t('Enter the date as ${format}', 'Ingrese la fecha como ${format}'),
    pickDateFromCalendar: t('Choose a day in the calendar', 'Elegir un día en el calendario'),
    placeholder: t('MM/DD/YYYY', 'MM/DD/AAAA'),
    previous: t('Previous month', 'Mes anterior'),
    save: t('Done', 'Listo'),
    selectMultiple: t('Choose days', 'Elija los días'),
    selectRange: t('Choose a period', 'Elija un período'),
    selectSingle: t('Choose a day', 'Elija un día'),
    typeInDate: t('Type the date', 'Escribir la fecha'),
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
    button: t('Go paperless', 'Dejar el papel'),
    subtitle: t(
      'Get your plan documents online as soon as they are ready.',
      'Reciba los documentos de su plan en línea en cuanto estén listos.',
    ),
    title: t('Less paper, less waiting', 'Menos papel, menos espera'),
  },
  maintenance: {
    message: t(
      'We are working on this page. Please come back a little later.',
      'Estamos trabajando en esta página. Vuelva un poco más tarde.',
    ),
    title: t('Down for maintenance', 'En mantenimiento'),
  },
  questionnaireForm: {
    invalidDate: t('Enter the date as MM/DD/YYYY.', 'Ingrese la fecha como MM/DD/AAAA.'),
    invalidDateTime: t('Enter a valid date and time.', 'Ingrese una fecha y una hora válidas.'),
    invalidEmail: t('Enter an email address like name@example.com.', 'Ingrese un correo como nombre@example.com.'),
    invalidNumber: t('Enter a number.', 'Ingrese un número.'),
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
}));

export type KitContent = typeof kitContent.EN;
