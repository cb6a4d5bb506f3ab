/*
 * Supplies the English and Spanish wording for getting back into an account, from the first choice
 * between a forgotten username and a forgotten password to the closing screens. The result has two
 * branches: one follows the recovery steps in order, and the other holds the emailed-link prompt
 * and the errors for a lookup that can't go on. Texts are chosen by calling t when the function
 * runs, so another language needs another call with its own t. Placeholders such as ${number} and
 * ${username} are in plain quotes and pass to t unfilled.
 */
import type { Translate } from '@core/content';

/**
 * Under securityQuestions one errorTitle serves all five errors; only locked, unavailable and
 * other mention ${number}. In closing, the reset outcomes must stay apart: resetError says the
 * change failed and invites a retry, resetUnsettled covers an unknown result and asks for a login
 * with the new password first, and resetEarlier points to the password chosen first. The last two
 * share a title, so only the body tells them apart. In forgotUsernamePassword, primaryButton means
 * Call us in two errors but Register in invalidRegistrationError, so each button's action has to
 * be wired per error. medicaidErrorBanner has no buttons.
 */
export const recoveryTexts = (t: Translate) => ({
  accountRecovery: {
    title: t('Account Recovery', 'Recuperar cuenta'),
    header: t('Let’s get you back into your account', 'Recuperemos el acceso a su cuenta'),
    forgotUsernameButton: t('I forgot my username', 'Olvidé mi usuario'),
    forgotPasswordButton: t('I forgot my password', 'Olvidé mi contraseña'),
    linkError: {
      title: t('That link didn’t work', 'Ese enlace no funcionó'),
      body: t('It may have expired. You can start again here.', 'Puede que haya vencido. Puede empezar de nuevo aquí.'),
    },
    selectIdentificationType: {
      title: t('How can we find you?', '¿Cómo podemos encontrar su cuenta?'),
      subTitle: t('Choose something you have at hand.', 'Elija un dato que tenga a la mano.'),
    },
    validateMemberInfo: {
      heading: t('Tell us who you are', 'Díganos quién es'),
      subheader: t('We’ll use these details to find your account.', 'Usaremos estos datos para encontrar su cuenta.'),
      signInPrompt: t('Remember it after all?', '¿Ya lo recordó?'),
    },
    securityQuestions: {
      heading: t('Security questions', 'Preguntas de seguridad'),
      subheader: t(
        'Give the answers you chose when you registered.',
        'Escriba las respuestas que eligió al registrarse.',
      ),
      answerRequired: t('Enter your answer.', 'Escriba su respuesta.'),
      continueButton: t('Continue', 'Continuar'),
      errorTitle: t('We couldn’t confirm it’s you', 'No pudimos confirmar su identidad'),
      errors: {
        mismatch: t('Those answers don’t match ours. Try again.', 'Esas respuestas no coinciden. Vuelva a intentarlo.'),
        lastTry: t(
          'Those answers don’t match ours. One more wrong try will lock your account.',
          'Esas respuestas no coinciden. Si vuelve a fallar, su cuenta se bloqueará.',
        ),
        locked: t(
          'Your account is locked. Go back and ask for a security code, or call us at ${number}.',
          'Su cuenta está bloqueada. Regrese y pida un código de seguridad o llámenos al ${number}.',
        ),
        unavailable: t(
          'Security questions aren’t available for your plan. Go back and ask for a security code, or call us at ${number}.',
          'Su plan no admite preguntas de seguridad. Regrese y pida un código de seguridad o llámenos al ${number}.',
        ),
        other: t(
          'Something went wrong. Try again, or call us at ${number}.',
          'Algo salió mal. Vuelva a intentarlo o llámenos al ${number}.',
        ),
      },
    },
    closing: {
      usernameHeader: t('We found your account', 'Encontramos su cuenta'),
      usernameMessage: t(
        'Use this username the next time you log in.',
        'Use este nombre de usuario la próxima vez que inicie sesión.',
      ),
      usernameLabel: t('Your username', 'Su usuario'),
      emailUsername: t('Email it to me', 'Enviármelo por correo electrónico'),
      emailSent: t('We emailed you your username.', 'Le enviamos su usuario por correo electrónico.'),
      resetPasswordButton: t('Reset my password too', 'Cambiar también mi contraseña'),
      passwordHeader: t('Choose a new password', 'Elija una contraseña nueva'),
      passwordMessage: t('It’s for the username ${username}.', 'Es para el usuario ${username}.'),
      newPasswordLabel: t('New password', 'Contraseña nueva'),
      saveButton: t('Save password', 'Guardar contraseña'),
      resetError: {
        title: t('We couldn’t change your password', 'No pudimos cambiar su contraseña'),
        body: t('Try again in a moment.', 'Vuelva a intentarlo en un momento.'),
      },
      resetUnsettled: {
        title: t('Was your password changed?', '¿Se cambió su contraseña?'),
        body: t(
          'We can’t tell. Try to log in with the new one before you change it again.',
          'No podemos saberlo. Intente iniciar sesión con la nueva antes de volver a cambiarla.',
        ),
      },
      resetEarlier: {
        title: t('Was your password changed?', '¿Se cambió su contraseña?'),
        body: t(
          'It may be the one you chose first. Try to log in with that one, or start over to choose another.',
          'Puede ser la que eligió primero. Intente iniciar sesión con ella, o empiece de nuevo para elegir otra.',
        ),
      },
      reusedPassword: t(
        'Choose one that differs from your current password.',
        'Elija una distinta de su contraseña actual.',
      ),
      doneHeader: t('Password changed', 'Contraseña actualizada'),
      doneMessage: t('Log in with your new password.', 'Inicie sesión con su contraseña nueva.'),
      signInButton: t('Log in', 'Iniciar sesión'),
    },
  },
  forgotUsernamePassword: {
    forgotPasswordPrompt: {
      title: t('Check your email', 'Revise su correo'),
      body: t('We sent you a link to reset your password.', 'Le enviamos un enlace para cambiar su contraseña.'),
    },
    errors: {
      hardStopError: {
        title: t('We couldn’t find your account', 'No pudimos encontrar su cuenta'),
        body: t(
          'Check your details and try again. If that doesn’t help, call us.',
          'Revise sus datos y vuelva a intentarlo. Si no funciona, llámenos.',
        ),
        primaryButton: t('Call us', 'Llámenos'),
        secondaryButton: t('Try again', 'Intentar de nuevo'),
      },
      invalidRegistrationError: {
        title: t('You don’t have an account yet', 'Todavía no tiene una cuenta'),
        body: t(
          'We found your plan. Registering takes just a few minutes.',
          'Encontramos su plan. Registrarse toma solo unos minutos.',
        ),
        primaryButton: t('Register', 'Registrarme'),
        secondaryButton: t('Not now', 'Ahora no'),
      },
      memberUnder18NotRegisteredError: {
        title: t('This member has no account', 'Este miembro no tiene una cuenta'),
        body: t(
          'A parent or guardian can log in to see the plan of a member under 18. Call us if you need help.',
          'Un padre, madre, tutor o tutora puede iniciar sesión para ver el plan de un menor de 18 años. Llámenos si necesita ayuda.',
        ),
        primaryButton: t('Call us', 'Llámenos'),
        secondaryButton: t('Log in', 'Iniciar sesión'),
      },
      medicaidErrorBanner: {
        title: t('We couldn’t find you', 'No encontramos sus datos'),
        body: t('Check that your details match your ID card.', 'Revise que sus datos coincidan con los de su tarjeta.'),
      },
    },
  },
});
