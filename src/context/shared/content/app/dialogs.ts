/*
 * Builds the wording of the app's dialogs, from the inactivity warning and session notices to
 * prompts about updates, storage, notifications, coverage changes and links that cannot be opened.
 * The whole tree is made by one call with a translator, which is given the English text first and
 * the Spanish second. It holds texts and one registration link, but no behavior: when a dialog
 * opens and what its buttons do is up to the code that reads the tree. The nested keys are the way
 * to reach a text, so renaming one affects its readers.
 */
import type { Translate } from '@core/content';
import { outsideUrl } from '@platform/settings';

/**
 * The ${timeToLogout} in the inactivity messages stands in ordinary quotes, so it remains literal
 * text until a reader fills in the number. Both languages must keep the same placeholder. Singular
 * and plural have separate keys, since the word for the unit changes with the number: 1 goes with
 * messageMinute or messageSecond, and 2 with messageMinutes or messageSeconds.
 * sessionTimeoutWhileSending has the same title as sessionTimeout but also warns that something
 * just sent may not have arrived. Texts given without the translator, such as the "No" of
 * confirmLogout, are the same in both languages.
 */
export const dialogs = (t: Translate) => ({
  activityMonitor: {
    title: t('Are you still there?', '¿Sigue ahí?'),
    messageMinute: t(
      'For your privacy, we will log you out in ${timeToLogout} minute.',
      'Por su privacidad, cerraremos su sesión en ${timeToLogout} minuto.',
    ),
    messageMinutes: t(
      'For your privacy, we will log you out in ${timeToLogout} minutes.',
      'Por su privacidad, cerraremos su sesión en ${timeToLogout} minutos.',
    ),
    messageSecond: t(
      'For your privacy, we will log you out in ${timeToLogout} second.',
      'Por su privacidad, cerraremos su sesión en ${timeToLogout} segundo.',
    ),
    messageSeconds: t(
      'For your privacy, we will log you out in ${timeToLogout} seconds.',
      'Por su privacidad, cerraremos su sesión en ${timeToLogout} segundos.',
    ),
    signOut: t('Log Out', 'Cerrar sesión'),
    staySignedIn: t('Stay Logged In', 'Continuar sesión'),
  },
  appUpdateConfirmation: {
    title: t('Update Available', 'Actualización disponible'),
    message: t(
      'A new version of Tavrin Health is ready. Update now to get the latest features and fixes.',
      'Hay una nueva versión de Tavrin Health. Actualice ahora para obtener las últimas funciones y mejoras.',
    ),
    buttons: { cancel: t('Not Now', 'Ahora no'), confirm: t('Update', 'Actualizar') },
  },
  commonModal: {
    error: {
      title: t("Sorry, looks like something isn't working", 'Lo sentimos, parece que hay un problema'),
      message: t(
        'Please give us some time to fix it. Then, try again',
        'Danos un tiempo para solucionarlo. Luego, vuelve a intentar',
      ),
      button: t('Okay', 'Aceptar'),
    },
    noStorage: {
      title: t('Your phone keeps us from saving files', 'Su teléfono no nos permite guardar archivos'),
      message: t(
        'To open your documents, allow Tavrin Health to use files and storage in your phone’s settings.',
        'Para abrir sus documentos, permita que Tavrin Health use los archivos y el almacenamiento en la configuración de su teléfono.',
      ),
      button: t('Not Now', 'Ahora no'),
      settingsButton: t('Open Settings', 'Abrir la configuración'),
    },
    sessionExpired: {
      title: t('We logged you out', 'Hemos cerrado tu sesión'),
      message: t('Your session expired. Please sign in again.', 'Tu sesión ha expirado. Vuelve a iniciar sesión.'),
      button: t('Okay', 'Okey'),
    },
    sessionTimeout: {
      title: t('We logged you out', 'Cerramos tu sesión'),
      message: t('This is for your privacy', 'Es por tu privacidad'),
      button: t('Okay', 'Okey'),
    },
    sessionTimeoutWhileSending: {
      title: t('We logged you out', 'Cerramos tu sesión'),
      message: t(
        'This is for your privacy. If you had just sent something, it may not have arrived: log in to check.',
        'Es por tu privacidad. Si acababas de enviar algo, es posible que no haya llegado: inicia sesión para comprobarlo.',
      ),
      button: t('Okay', 'Okey'),
    },
  },
  confirmLogout: {
    title: t('Sign Out?', '¿Cerrar sesión?'),
    body: t('Are you sure you want to sign out?', '¿Estás seguro de que quieres cerrar sesión?'),
    confirm: t('Yes', 'Sí'),
    cancel: 'No',
  },
  fullyIntegratedDualExperienceAlert: {
    title: t('Your coverage has moved', 'Su cobertura ha cambiado'),
    body: t(
      'Your Medicare and Medicaid benefits are now together in one plan. Log in again to see them.',
      'Sus beneficios de Medicare y Medicaid ahora están en un solo plan. Vuelva a iniciar sesión para verlos.',
    ),
    link: t('Access Your New Coverage', 'Acceda a su nueva cobertura'),
  },
  notificationsAsk: {
    title: t('Stay Up to Date', 'Manténgase al día'),
    body: t(
      'Turn on notifications to hear about your claims, messages and prescriptions right away.',
      'Active las notificaciones para enterarse al momento de sus reclamaciones, mensajes y recetas.',
    ),
    noButton: t('Maybe Later', 'Quizás más tarde'),
    yesButton: t('OK', 'Aceptar'),
    continueButton: t('Continue', 'Continuar'),
  },
  organDonorRegistry: {
    title: 'Registration',
    primaryDescription: t(
      'Would you like to be added to the Donate Life Registry?',
      '¿Te gustaría ser agregado al Registro de Donar Vida?',
    ),
    fillOutText: t('You must fill out the following section:', 'Debes llenar la siguiente sección: '),
    registrationComplete: t(
      'You are now registered to use our App!',
      '¡Ya estás registrado para utilizar nuestro sitio aplicación!',
    ),
    buttonConfirm: t('YES', 'SÍ'),
    buttonSkip: t('SKIP THIS QUESTION', 'SALTAR ESTA PREGUNTA'),
    link: outsideUrl('https://www.donor-registry.example/register/'),
  },
  studentPVOPopup: {
    header: t('Campus Clinic Reminder', 'Recordatorio de la clínica del campus'),
    body: t(
      'Your on-campus clinic offers convenient care close to class. You can visit it during normal business hours.',
      'La clínica de su campus ofrece atención práctica cerca de sus clases.\nPuede visitarla en el horario habitual de atención.',
    ),
    continueText: t('Continue', 'Continuar'),
    cancelText: t('Cancel', 'Cancelar'),
  },
  switcherMessagePopup: {
    title: t('Your Medicaid plan has ended', 'Su plan de Medicaid ha finalizado'),
    message: t('You have coverage under a new health plan.', 'Usted tiene cobertura bajo un nuevo plan médico.'),
    accessNewPlanButton: t('Access New Plan', 'Acceda al nuevo plan'),
    closeButton: t('Stay Here', 'Quédese aquí'),
  },
  signInLink: {
    title: t("You're already signed in", 'Usted ya inició sesión'),
    body: t(
      'This link is for signing in or setting up an account. To use it, sign out and open it again.',
      'Este enlace es para iniciar sesión o crear una cuenta. Para usarlo, cierre la sesión y ábralo de nuevo.',
    ),
  },
  unavailableLink: {
    title: t("We can't open this link", 'No podemos abrir este enlace'),
    body: t('Its page is not available for your plan.', 'Su página no está disponible para su plan.'),
  },
});
