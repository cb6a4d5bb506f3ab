/*
 * Gathers the English and Spanish wording for the registration steps into one nested object, a
 * branch for each screen. Nothing is chosen or checked here: each pair goes to the `t` passed in,
 * and what `t` returns becomes the value under that key. `sharedTexts` calls the function with its
 * own `t`, spreads the result into its `register` branch and then adds `validateMemberInfo` there.
 * A key of that name added at the top level here would therefore be overwritten.
 */
import type { Translate } from '@core/content';

export const registrationStepTexts = (t: Translate) => ({
  title: t('Register', 'Registro'),
  welcome: t('Your account is ready', 'Su cuenta está lista'),
  accountCreated: t('Log in with your new password.', 'Inicie sesión con su nueva contraseña.'),
  selectIdentificationType: {
    title: t('Let’s find your plan', 'Busquemos su plan'),
    subTitle: t('Choose the one you have at hand.', 'Elija el dato que tenga a la mano.'),
    switchTo: {
      COMMERCIAL: t('I don’t have a Medicaid plan', 'No tengo un plan de Medicaid'),
      TOLVA: t('I have a Medicaid plan', 'Tengo un plan de Medicaid'),
    },
  },
  identityVerification: {
    heading: t('Confirm it’s you', 'Confirme que es usted'),
    subheaderContacts: t('Choose one of these and enter it in full.', 'Elija uno de estos datos y escríbalo completo.'),
    subheaderIds: t(
      'We need one of these IDs to confirm who you are.',
      'Necesitamos uno de estos ID para confirmar quién es.',
    ),
    phone: t('Phone', 'Teléfono'),
    email: t('Email', 'Correo'),
    otherMethods: t('Use an ID instead', 'Prefiero usar un ID'),
    contactMethods: t('Use my phone or email instead', 'Prefiero usar mi teléfono o correo'),
    continueButton: t('Continue', 'Continuar'),
    fields: {
      email: t('Email address', 'Correo electrónico'),
      emailPlaceholder: t('name@example.com', 'nombre@example.com'),
      employeeId: t('Employee ID', 'ID de empleado'),
      employeeIdPlaceholder: t('Enter your employee ID', 'Escriba su ID de empleado'),
      memberId: t('Member ID', 'ID de miembro'),
      memberIdPlaceholder: t('Enter your member ID', 'Escriba su ID de miembro'),
      phoneNumber: t('Phone number', 'Número de teléfono'),
      phoneNumberPlaceHolder: t('Enter all 10 digits', 'Escriba los 10 dígitos'),
      studentId: t('Student ID', 'ID de estudiante'),
      studentIdPlaceholder: t('Enter your student ID', 'Escriba su ID de estudiante'),
    },
    tooltip: {
      label: t('Where do I find it?', '¿Dónde lo encuentro?'),
      description: {
        employeeId: t(
          'It’s often on your badge or pay stub. Your employer can tell you.',
          'Suele estar en su credencial o recibo de pago. Su empleador puede dárselo.',
        ),
        memberId: t(
          'It’s on the front of your ID card, under your name.',
          'Está al frente de su tarjeta, debajo de su nombre.',
        ),
        studentId: t('It’s on the card your school gave you.', 'Está en la credencial que le dio su escuela.'),
      },
    },
    formErrors: {
      fieldRequired: t('${fieldName} is required.', 'El campo ${fieldName} es obligatorio.'),
      invalidFieldError: t('${fieldName} isn’t valid.', 'El campo ${fieldName} no es válido.'),
      invalidPhoneNumber: t('Enter a 10-digit phone number.', 'Escriba un número de 10 dígitos.'),
    },
    mismatch: {
      title: t('That doesn’t match our records', 'No coincide con nuestros registros'),
      body: t('Check what you entered, or choose another option.', 'Revise lo que escribió o elija otra opción.'),
    },
    failed: {
      title: t('We couldn’t confirm it’s you', 'No pudimos confirmar que es usted'),
      points: [
        t('Go back and register with your member ID.', 'Regrese y regístrese con su ID de miembro.'),
        t('Or call us, and we’ll help you register.', 'O llámenos y le ayudaremos a registrarse.'),
      ],
    },
  },
  addArn: {
    heading: t('Add a recovery number', 'Agregue un número de recuperación'),
    subheader: t(
      'We’ll send it a code now, and use it if you ever need to recover your account.',
      'Le enviaremos un código ahora y lo usaremos si alguna vez necesita recuperar su cuenta.',
    ),
    phoneNumber: t('Phone number', 'Número de teléfono'),
    communicationType: t('How should we send the code?', '¿Cómo le enviamos el código?'),
    sendButton: t('Send code', 'Enviar código'),
    formErrors: {
      communicationTypeRequired: t('Choose a text or a call.', 'Elija un mensaje o una llamada.'),
      phoneNumberInvalid: t('Enter a 10-digit phone number.', 'Escriba un número de 10 dígitos.'),
      phoneNumberRequired: t('Enter your phone number.', 'Escriba su número de teléfono.'),
    },
  },
  securityQuestions: {
    heading: t('Security questions', 'Preguntas de seguridad'),
    subheader: t(
      'Choose three. We’ll ask them if you ever can’t get a code.',
      'Elija tres. Se las haremos si alguna vez no puede recibir un código.',
    ),
    question: t('Question ${number}', 'Pregunta ${number}'),
    answer: t('Answer ${number}', 'Respuesta ${number}'),
    choose: t('Choose a question', 'Elija una pregunta'),
    saveButton: t('Save', 'Guardar'),
    formErrors: {
      questionRequired: t('Choose a question.', 'Elija una pregunta.'),
      answerLength: t('Use 4 to 20 characters.', 'Use de 4 a 20 caracteres.'),
      answerCharacters: t(
        'Use only letters without accents, numbers and spaces.',
        'Use solo letras (sin acentos ni ñ), números y espacios.',
      ),
      answerIsQuestion: t('The answer can’t repeat the question.', 'La respuesta no puede repetir la pregunta.'),
      answerRepeated: t('Give each question a different answer.', 'Dé una respuesta distinta a cada pregunta.'),
    },
  },
});
