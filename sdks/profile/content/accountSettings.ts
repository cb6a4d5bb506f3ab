import type { Translate } from '@core/content';
import type { BiometryType } from '@core/host';

function biometricsDescription(t: Translate): Record<BiometryType, string> {
  return {
    Biometrics: t(
      'Log in with your fingerprint or face instead of your password. Anyone whose biometrics are saved on this device will be able to open your account.',
      'Inicie sesión con su huella o su rostro en lugar de su contraseña. Cualquier persona cuyos datos biométricos estén guardados en este dispositivo podrá abrir su cuenta.',
    ),
    FaceID: t(
      'Log in with Face ID instead of your password. Anyone whose face is saved on this device will be able to open your account.',
      'Inicie sesión con Face ID en lugar de su contraseña. Cualquier persona cuyo rostro esté guardado en este dispositivo podrá abrir su cuenta.',
    ),
    TouchID: t(
      'Log in with Touch ID instead of your password. Anyone whose fingerprint is saved on this device will be able to open your account.',
      'Inicie sesión con Touch ID en lugar de su contraseña. Cualquier persona cuya huella esté guardada en este dispositivo podrá abrir su cuenta.',
    ),
  };
}

const deleteDigitalAccount = (t: Translate) => ({
  header: t('Delete Online Account', 'Eliminar la cuenta en línea'),
  paragraphs: [
    t(
      'Deleting your online account removes your username and password. You will no longer be able to log in to the app or the website.',
      'Si elimina su cuenta en línea, se borrarán su nombre de usuario y su contraseña. Ya no podrá iniciar sesión en la aplicación ni en el sitio web.',
    ),
    t(
      'Your health coverage does not change, and you can register again at any time.',
      'Su cobertura médica no cambia y puede volver a registrarse en cualquier momento.',
    ),
  ],
  deleteButton: t('Delete My Account', 'Eliminar mi cuenta'),
  confirmation: {
    title: t('Delete your account?', '¿Desea eliminar su cuenta?'),
    message: t(
      "This can't be undone. We will log you out and remove your saved login from this device.",
      'Esta acción no se puede deshacer. Cerraremos su sesión y borraremos sus datos de acceso de este dispositivo.',
    ),
    confirm: t('Yes, Delete It', 'Sí, eliminarla'),
    cancel: t('Keep My Account', 'Conservar mi cuenta'),
    error: t(
      "We couldn't delete your account. Please try again.",
      'No pudimos eliminar su cuenta. Inténtelo de nuevo.',
    ),
  },
  success: {
    title: t('Your account was deleted', 'Se eliminó su cuenta'),
    message: t(
      'Your health coverage has not changed. Register again whenever you want to come back.',
      'Su cobertura médica no cambió. Regístrese de nuevo cuando quiera volver.',
    ),
    done: t('Done', 'Listo'),
  },
});

export function accountSettings(t: Translate) {
  const alertButtons = { buttonCancel: t('Cancel', 'Cancelar'), buttonSettings: t('Settings', 'Configuración') };
  return {
    appLanguage: {
      title: t('Choose your language', 'Elija su idioma'),
      english: 'English',
      spanish: 'Español',
      support: t('Free language assistance', 'Asistencia gratuita en otros idiomas'),
      anotherLanguage: t('Get help in another language', 'Obtenga ayuda en otro idioma'),
    },
    biometricAlertNotEnrolled: {
      title: t(
        'Set up ${biometryType} in your device settings first.',
        'Primero configure ${biometryType} en su dispositivo.',
      ),
      ...alertButtons,
    },
    biometricAlertPermissions: {
      title: t(
        'Allow Tavrin Health to use ${biometryType} in your device settings.',
        'Permita que Tavrin Health use ${biometryType} en la configuración de su dispositivo.',
      ),
      ...alertButtons,
    },
    biometricInvitation: {
      title: t('Log in faster with ${biometryType}', 'Inicie sesión más rápido con ${biometryType}'),
      message: t(
        'You can change this whenever you like in Manage My Account.',
        'Puede cambiarlo cuando quiera en Administrar mi cuenta.',
      ),
      enable: t('Turn On', 'Activar'),
      notNow: t('Not Now', 'Ahora no'),
    },
    biometricOptInReminder: {
      title: t("You're all set", 'Todo listo'),
      message: t(
        'Next time, you can log in with ${biometryType}.',
        'La próxima vez podrá iniciar sesión con ${biometryType}.',
      ),
    },
    biometricsSetup: {
      header: t('Biometric Login', 'Inicio de sesión biométrico'),
      description: biometricsDescription(t),
      toggleLabel: t('Log in with ${biometryType}', 'Iniciar sesión con ${biometryType}'),
      biometricLoginNotAvailableReason: t(
        'Biometric login is not available on this device (${biometricsUnavailableReason}).',
        'El inicio de sesión biométrico no está disponible en este dispositivo (${biometricsUnavailableReason}).',
      ),
      noSensor: t('no sensor was found', 'no se encontró un sensor'),
      unknownError: t('unknown error', 'error desconocido'),
    },
    biometryNames: { Biometrics: t('biometrics', 'datos biométricos'), FaceID: 'Face ID', TouchID: 'Touch ID' },
    deleteDigitalAccount: deleteDigitalAccount(t),
  };
}

export type AccountSettingsContent = ReturnType<typeof accountSettings>;
