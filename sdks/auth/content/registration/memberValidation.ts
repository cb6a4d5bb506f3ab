/*
 * Supplies the English and Spanish wording for a registration that can't match or accept a
 * member's details, including expired codes and links that don't work. Texts needed by several
 * errors are translated once at the top and reused in the returned object. That object has no
 * wrapping key of its own, so spreading it into another object replaces any errors key already
 * there instead of merging the two.
 */
import type { Translate } from '@core/content';

/** What a registration adds to the texts of the member information form. */
export function memberValidationTexts(t: Translate) {
  // Only generic and activationCodeExpiredError use this label; the other errors bring their own
  // buttons or none.
  const okay = t('OK', 'Aceptar');
  // The same object is placed in errors and again in tokenErrors, so a user who already has an
  // account reads the same message whether the form or a link led there. Changing it in one place
  // at run time would change the other too.
  const alreadyRegisteredError = {
    title: t('You already have an account', 'Ya tiene una cuenta'),
    body: t(
      'Log in, or we can help you find your username or reset your password.',
      'Inicie sesión, o le ayudamos a encontrar su usuario o a restablecer su contraseña.',
    ),
    primaryButton: t('Log in', 'Iniciar sesión'),
    secondaryButton: t('Recover my account', 'Recuperar mi cuenta'),
  };
  // Serves as the body for an expired activation code, an invalid link and an expired link, since
  // each leaves the same way forward: the member ID.
  const useMemberId = t(
    'You can still register with the member ID on your card.',
    'Aún puede registrarse con el ID de miembro de su tarjeta.',
  );

  // callButton stands beside the errors because hardStopError and invalidBrandError carry no
  // button label. medicaidErrorBanner has no plain body: the caller picks firstTryErrorBody, which
  // invites a retry, or secondTryErrorBody, which sends the user to the phone, so it has to keep
  // track of the tries.
  return {
    dobInfoAlertTitle: t('We need one more detail', 'Necesitamos un dato más'),
    dobInfoAlertMessage: t(
      'Check your name, and add your date of birth so we can find you.',
      'Revise su nombre y agregue su fecha de nacimiento para poder encontrar su plan.',
    ),
    errors: {
      callButton: t('Call us', 'Llámenos'),
      generic: {
        title: t('We couldn’t confirm your details', 'No pudimos confirmar sus datos'),
        body: t(
          'Check that they match your ID card and try again. If it still doesn’t work, call us.',
          'Revise que coincidan con su tarjeta e inténtelo de nuevo. Si sigue sin funcionar, llámenos.',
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
        title: t('We can’t register you in the app', 'No podemos completar su registro en la aplicación'),
        body: t(
          'To protect your information, we need to set up your account by phone.',
          'Para proteger su información, necesitamos crear su cuenta por teléfono.',
        ),
      },
      invalidBrandError: {
        title: t('Your plan doesn’t use this app', 'Su plan no usa esta aplicación'),
        body: t(
          'To register, visit the website on the back of your ID card.',
          'Para registrarse, visite el sitio web que aparece al reverso de su tarjeta.',
        ),
      },
      medicaidErrorBanner: {
        title: t('We couldn’t find you', 'No encontramos sus datos'),
        firstTryErrorBody: t(
          'Check that your details match your ID card and try again.',
          'Revise que sus datos coincidan con su tarjeta e inténtelo de nuevo.',
        ),
        secondTryErrorBody: t(
          'Your details still don’t match our records. Call the number on your ID card for help.',
          'Sus datos siguen sin coincidir con nuestros registros. Llame al número de su tarjeta para recibir ayuda.',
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
