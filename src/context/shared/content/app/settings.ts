import type { Translate } from '@core/content';

function biometricsDescription(t: Translate): Partial<Record<string, string>> & { Biometrics: string } {
  return {
    Biometrics: t(
      'Sign in with your fingerprint or face instead of your password. Anyone whose biometrics are saved on this device will be able to open your account.',
      'Inicia sesión con tu huella o tu rostro en lugar de tu contraseña. Cualquier persona cuyos datos biométricos estén guardados en este dispositivo podrá abrir tu cuenta.',
    ),
    FaceID: t(
      'Sign in with Face ID instead of your password. Anyone whose face is saved on this device will be able to open your account.',
      'Inicia sesión con Face ID en lugar de tu contraseña. Cualquier persona cuyo rostro esté guardado en este dispositivo podrá abrir tu cuenta.',
    ),
    TouchID: t(
      'Sign in with Touch ID instead of your password. Anyone whose fingerprint is saved on this device will be able to open your account.',
      'Inicia sesión con Touch ID en lugar de tu contraseña. Cualquier persona cuya huella esté guardada en este dispositivo podrá abrir tu cuenta.',
    ),
  };
}

export function accountSettings(t: Translate) {
  const alertButtons = { buttonCancel: t('Cancel', 'Cancelar'), buttonSettings: t('Settings', 'Configuración') };
  return {
    appLanguage: {
      title: t('Choose your language', 'Elige tu idioma'),
      english: 'English',
      spanish: 'Español',
      support: t('Free language assistance', 'Asistencia gratuita en otros idiomas'),
      anotherLanguage: t('Get help in another language', 'Obtén ayuda en otro idioma'),
    },
    biometricAlertNotEnrolled: {
      title: t(
        'Set up ${biometryType} in your device settings first.',
        'Primero configura ${biometryType} en tu dispositivo.',
      ),
      ...alertButtons,
    },
    biometricAlertPermissions: {
      title: t(
        'Allow Tavrin Health to use ${biometryType} in your device settings.',
        'Permite que Tavrin Health use ${biometryType} en la configuración de tu dispositivo.',
      ),
      ...alertButtons,
    },
    biometricOptInReminder: {
      title: t("You're all set", 'Todo listo'),
      message: t(
        'Next time, you can sign in with ${biometryType}.',
        'La próxima vez podrás iniciar sesión con ${biometryType}.',
      ),
    },
    biometricsSetup: {
      header: t('Biometric Sign-In', 'Inicio de sesión biométrico'),
      description: biometricsDescription(t),
      toggleLabel: t('Sign in with ${biometryType}', 'Iniciar sesión con ${biometryType}'),
      biometricLoginNotAvailableReason: t(
        'Biometric sign-in is not available on this device (${biometricsUnavailableReason}).',
        'El inicio de sesión biométrico no está disponible en este dispositivo (${biometricsUnavailableReason}).',
      ),
    },
  };
}
