/*
 * Supplies the English and Spanish wording for the last registration step, where the user picks an
 * email address, a username, a password and security questions and accepts the terms. Hints and
 * rules sit with the fields, messages for a single bad field are in formErrors, and outcomes of
 * the whole request are in errors. Every text is a pair handed to the caller's t, English first.
 * The username rules are only described here, so the code that checks a username has to apply the
 * same ones.
 */
import type { Translate } from '@core/content';

/**
 * termsOfUseToggle is an unfinished sentence that termsOfUse completes, with no space at the join;
 * Spanish los agrees with the plural Términos, so change both together. By the username rules
 * ab123456 is refused, being two letters and then only numbers, while abc12345 passes. The errors
 * share one pair of buttons. accountUnsettled is for an unknown result and asks for a login first,
 * whereas accountExists says the first submission counted and accountCreate invites a retry.
 * accountExists also quotes a label from the login screen, so it must change when that label does.
 */
export const createAccountTexts = (t: Translate) => ({
  createAccount: {
    heading: t('Create your account', 'Cree su cuenta'),
    subheader: t('Last step: choose how you’ll log in.', 'Último paso: elija cómo iniciará sesión.'),
    registerButton: t('Create account', 'Crear cuenta'),
    termsOfUseToggle: t('I agree to the', 'Acepto los'),
    termsOfUse: t('Terms of Use', 'Términos de uso'),
    goDigitalToggle: t('Go paperless', 'Recibir todo sin papel'),
    goDigitalDisclaimer: t(
      'Get plan documents online instead of by mail. You can switch back at any time.',
      'Reciba los documentos del plan en línea en lugar de por correo postal. Puede cambiarlo cuando quiera.',
    ),
    memberFields: {
      email: t('Email address', 'Correo electrónico'),
      emailPlaceholder: t('Enter email address', 'Escriba su correo electrónico'),
      username: t('Username', 'Usuario'),
      usernamePlaceholder: t('Choose a username', 'Elija un usuario'),
      usernameAvailable: t('This username is available.', 'Este usuario está disponible.'),
      suggestions: t('These are available:', 'Estos están disponibles:'),
      password: t('Password', 'Contraseña'),
      recoveryNumber: t('Mobile number for account recovery', 'Celular para recuperar la cuenta'),
      usernameValidations: {
        characterCount: t('6 to 20 characters', 'De 6 a 20 caracteres'),
        spaces: t('No spaces', 'Sin espacios'),
        specialCharacters: t('Only letters, numbers and . _ - @', 'Solo letras (sin acentos ni ñ), números y . _ - @'),
        twoLettersFollowedByAllNumbers: t(
          'Not two letters followed only by numbers',
          'No puede ser dos letras seguidas solo de números',
        ),
        startsOrEndsWithPeriod: t('Doesn’t start or end with a period', 'No empieza ni termina con un punto'),
        startsWithNumber: t('Doesn’t start with a number', 'No empieza con un número'),
      },
    },
    securityQuestions: {
      label: t('Security questions', 'Preguntas de seguridad'),
      prompt: t('Choose and answer three', 'Elija y responda tres'),
      chosen: t('Done. You can still change them.', 'Listo. Aún puede cambiarlas.'),
      required: t('Set up your security questions.', 'Configure sus preguntas de seguridad.'),
    },
    formErrors: {
      emailRequired: t('Enter your email address.', 'Escriba su correo electrónico.'),
      emailInvalid: t('Enter an address like name@example.com.', 'Escriba una dirección como nombre@example.com.'),
      usernameRequired: t('Choose a username.', 'Elija un usuario.'),
      usernameInvalid: t('This username doesn’t meet all the rules.', 'Este usuario no cumple todas las reglas.'),
      usernameTaken: t('This username is taken.', 'Este usuario ya está en uso.'),
      recoveryNumberInvalid: t('Enter a 10-digit phone number.', 'Escriba un número de 10 dígitos.'),
      termsOfUseRequired: t('Agree to the Terms of Use to continue.', 'Acepte los Términos de uso para continuar.'),
    },
    errors: {
      primaryButton: t('OK', 'Aceptar'),
      secondaryButton: t('Call us', 'Llámenos'),
      accountValidate: {
        title: t('We couldn’t accept these details', 'No pudimos aceptar estos datos'),
        body: t(
          'Check your username and password, and try again.',
          'Revise su usuario y su contraseña, e inténtelo de nuevo.',
        ),
      },
      accountUnsettled: {
        title: t('Was your account created?', '¿Se creó su cuenta?'),
        body: t(
          'We can’t tell. Try to log in with the username and password you chose before you register again.',
          'No podemos saberlo. Intente iniciar sesión con el usuario y la contraseña que eligió antes de volver a registrarse.',
        ),
      },
      accountExists: {
        title: t('Your account was created earlier', 'Su cuenta ya se había creado'),
        body: t(
          'It has the username and password you sent first. Log in with those, or choose “Forgot username or password?” on the login screen.',
          'Tiene el usuario y la contraseña que envió primero. Inicie sesión con ellos, o elija “¿Olvidó su usuario o contraseña?” en la pantalla de inicio de sesión.',
        ),
      },
      accountCreate: {
        title: t('We couldn’t create your account', 'No pudimos crear su cuenta'),
        body: t(
          'What you entered is still here. Try again, or call us for help.',
          'Lo que escribió sigue aquí. Inténtelo de nuevo o llámenos para recibir ayuda.',
        ),
      },
    },
  },
});
