import type { Translate } from '@core/content';

/** What a registration adds to the texts of the member information form. */
export function memberValidationTexts(t: Translate) {
  const okay = t('OK', 'Aceptar');
  const alreadyRegisteredError = {
    title: t('You already have an account', 'Ya tienes una cuenta'),
    body: t(
      'Log in, or we can help you find your username or reset your password.',
      'Inicia sesión, o te ayudamos a encontrar tu usuario o a restablecer tu contraseña.',
    ),
    primaryButton: t('Log in', 'Iniciar sesión'),
    secondaryButton: t('Recover my account', 'Recuperar mi cuenta'),
  };
  const useMemberId = t(
    'You can still register with the member ID on your card.',
    'Aún puedes registrarte con el ID de miembro de tu tarjeta.',
  );

  return {
    dobInfoAlertTitle: t('We need one more detail', 'Necesitamos un dato más'),
    dobInfoAlertMessage: t(
      'Check your name, and add your date of birth so we can find you.',
      'Revisa tu nombre y agrega tu fecha de nacimiento para poder encontrarte.',
    ),
    errors: {
      callButton: t('Call us', 'Llámanos'),
      generic: {
        title: t('We couldn’t confirm your details', 'No pudimos confirmar tus datos'),
        body: t(
          'Check that they match your ID card and try again. If it still doesn’t work, call us.',
          'Revisa que coincidan con tu tarjeta e inténtalo de nuevo. Si sigue sin funcionar, llámanos.',
        ),
        primaryButton: okay,
      },
      activationCodeExpiredError: {
        title: t('This code has expired', 'Este código venció'),
        body: useMemberId,
        primaryButton: okay,
      },
      alreadyRegisteredError,
      hardStopError: {
        title: t('We can’t register you in the app', 'No podemos registrarte en la aplicación'),
        body: t(
          'To protect your information, we need to set up your account by phone.',
          'Para proteger tu información, necesitamos crear tu cuenta por teléfono.',
        ),
      },
      invalidBrandError: {
        title: t('Your plan doesn’t use this app', 'Tu plan no usa esta aplicación'),
        body: t(
          'To register, visit the website on the back of your ID card.',
          'Para registrarte, visita el sitio web que aparece al reverso de tu tarjeta.',
        ),
      },
      medicaidErrorBanner: {
        title: t('We couldn’t find you', 'No pudimos encontrarte'),
        firstTryErrorBody: t(
          'Check that your details match your ID card and try again.',
          'Revisa que tus datos coincidan con tu tarjeta e inténtalo de nuevo.',
        ),
        secondTryErrorBody: t(
          'Your details still don’t match our records. Call the number on your ID card for help.',
          'Tus datos siguen sin coincidir con nuestros registros. Llama al número de tu tarjeta para recibir ayuda.',
        ),
      },
      tokenErrors: {
        alreadyRegisteredError,
        invalidToken: { title: t('This link isn’t working', 'Este enlace no funciona'), body: useMemberId },
        tokenExpired: { title: t('This link has expired', 'Este enlace venció'), body: useMemberId },
      },
    },
  };
}
