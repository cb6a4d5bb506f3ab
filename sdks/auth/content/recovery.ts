import type { Translate } from '@core/content';

export const recoveryTexts = (t: Translate) => ({
  accountRecovery: {
    title: t('Account recovery', 'Recuperar cuenta'),
    header: t('Let’s get you back into your account', 'Recuperemos el acceso a tu cuenta'),
    forgotUsernameButton: t('I forgot my username', 'Olvidé mi usuario'),
    forgotPasswordButton: t('I forgot my password', 'Olvidé mi contraseña'),
    linkError: {
      title: t('That link didn’t work', 'Ese enlace no funcionó'),
      body: t(
        'It may have expired. You can start again here.',
        'Puede que haya vencido. Puedes empezar de nuevo aquí.',
      ),
    },
    selectIdentificationType: {
      title: t('How can we find you?', '¿Cómo podemos encontrarte?'),
      subTitle: t('Choose something you have at hand.', 'Elige un dato que tengas a la mano.'),
    },
    validateMemberInfo: {
      heading: t('Tell us who you are', 'Dinos quién eres'),
      subheader: t('We’ll use these details to find your account.', 'Usaremos estos datos para encontrar tu cuenta.'),
      signInPrompt: t('Remember it after all?', '¿Ya lo recordaste?'),
    },
    securityQuestions: {
      heading: t('Security questions', 'Preguntas de seguridad'),
      subheader: t(
        'Give the answers you chose when you registered.',
        'Escribe las respuestas que elegiste al registrarte.',
      ),
      answerRequired: t('Enter your answer.', 'Escribe tu respuesta.'),
      continueButton: t('Continue', 'Continuar'),
      errorTitle: t('We couldn’t confirm it’s you', 'No pudimos confirmar tu identidad'),
      errors: {
        mismatch: t('Those answers don’t match ours. Try again.', 'Esas respuestas no coinciden. Vuelve a intentarlo.'),
        lastTry: t(
          'Those answers don’t match ours. One more wrong try will lock your account.',
          'Esas respuestas no coinciden. Si vuelves a fallar, tu cuenta se bloqueará.',
        ),
        locked: t(
          'Your account is locked. Go back and ask for a security code, or call us at ${number}.',
          'Tu cuenta está bloqueada. Regresa y pide un código de seguridad o llámanos al ${number}.',
        ),
        unavailable: t(
          'Security questions aren’t available for your plan. Go back and ask for a security code, or call us at ${number}.',
          'Tu plan no admite preguntas de seguridad. Regresa y pide un código de seguridad o llámanos al ${number}.',
        ),
        other: t(
          'Something went wrong. Try again, or call us at ${number}.',
          'Algo salió mal. Vuelve a intentarlo o llámanos al ${number}.',
        ),
      },
    },
    closing: {
      usernameHeader: t('We found your account', 'Encontramos tu cuenta'),
      usernameMessage: t(
        'Use this username the next time you log in.',
        'Usa este nombre de usuario la próxima vez que inicies sesión.',
      ),
      usernameLabel: t('Your username', 'Tu usuario'),
      emailUsername: t('Email it to me', 'Enviármelo por correo'),
      emailSent: t('We emailed you your username.', 'Te enviamos tu usuario por correo.'),
      resetPasswordButton: t('Reset my password too', 'Cambiar también mi contraseña'),
      passwordHeader: t('Choose a new password', 'Elige una contraseña nueva'),
      passwordMessage: t('It’s for the username ${username}.', 'Es para el usuario ${username}.'),
      newPasswordLabel: t('New password', 'Contraseña nueva'),
      saveButton: t('Save password', 'Guardar contraseña'),
      resetError: {
        title: t('We couldn’t change your password', 'No pudimos cambiar tu contraseña'),
        body: t('Try again in a moment.', 'Vuelve a intentarlo en un momento.'),
      },
      reusedPassword: t(
        'Choose one that differs from your current password.',
        'Elige una distinta de tu contraseña actual.',
      ),
      doneHeader: t('Password changed', 'Cambiamos tu contraseña'),
      doneMessage: t('Log in with your new password.', 'Inicia sesión con tu contraseña nueva.'),
      signInButton: t('Log in', 'Iniciar sesión'),
    },
  },
  forgotUsernamePassword: {
    forgotPasswordPrompt: {
      title: t('Check your email', 'Revisa tu correo'),
      body: t('We sent you a link to reset your password.', 'Te enviamos un enlace para cambiar tu contraseña.'),
    },
    errors: {
      hardStopError: {
        title: t('We couldn’t find your account', 'No pudimos encontrar tu cuenta'),
        body: t(
          'Check your details and try again. If that doesn’t help, call us.',
          'Revisa tus datos y vuelve a intentarlo. Si no funciona, llámanos.',
        ),
        primaryButton: t('Call us', 'Llamar'),
        secondaryButton: t('Try again', 'Intentar de nuevo'),
      },
      invalidRegistrationError: {
        title: t('You don’t have an account yet', 'Todavía no tienes una cuenta'),
        body: t(
          'We found your plan. Registering takes just a few minutes.',
          'Encontramos tu plan. Registrarte toma solo unos minutos.',
        ),
        primaryButton: t('Register', 'Registrarme'),
        secondaryButton: t('Not now', 'Ahora no'),
      },
      memberUnder18NotRegisteredError: {
        title: t('This member has no account', 'Este miembro no tiene una cuenta'),
        body: t(
          'A parent or guardian can log in to see the plan of a member under 18. Call us if you need help.',
          'Un padre, madre o tutor puede iniciar sesión para ver el plan de un menor de 18 años. Llámanos si necesitas ayuda.',
        ),
        primaryButton: t('Call us', 'Llamar'),
        secondaryButton: t('Log in', 'Iniciar sesión'),
      },
      medicaidErrorBanner: {
        title: t('We couldn’t find you', 'No pudimos encontrarte'),
        body: t('Check that your details match your ID card.', 'Revisa que tus datos coincidan con los de tu tarjeta.'),
      },
    },
  },
});
