import type { Translate } from '@core/content';

export const registrationStepTexts = (t: Translate) => ({
  title: t('Register', 'Registro'),
  welcome: t('Your account is ready', 'Tu cuenta está lista'),
  accountCreated: t('Log in with your new password.', 'Inicia sesión con tu nueva contraseña.'),
  selectIdentificationType: {
    title: t('Let’s find your plan', 'Busquemos tu plan'),
    subTitle: t('Choose the one you have at hand.', 'Elige el dato que tengas a la mano.'),
    switchTo: {
      COMMERCIAL: t('I don’t have a Medicaid plan', 'No tengo un plan de Medicaid'),
      TOLVA: t('I have a Medicaid plan', 'Tengo un plan de Medicaid'),
    },
  },
  identityVerification: {
    heading: t('Confirm it’s you', 'Confirma que eres tú'),
    subheaderContacts: t('Choose one of these and enter it in full.', 'Elige uno de estos datos y escríbelo completo.'),
    subheaderIds: t(
      'We need one of these IDs to confirm who you are.',
      'Necesitamos uno de estos ID para confirmar quién eres.',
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
      employeeIdPlaceholder: t('Enter your employee ID', 'Escribe tu ID de empleado'),
      memberId: t('Member ID', 'ID de miembro'),
      memberIdPlaceholder: t('Enter your member ID', 'Escribe tu ID de miembro'),
      phoneNumber: t('Phone number', 'Número de teléfono'),
      phoneNumberPlaceHolder: t('Enter all 10 digits', 'Escribe los 10 dígitos'),
      studentId: t('Student ID', 'ID de estudiante'),
      studentIdPlaceholder: t('Enter your student ID', 'Escribe tu ID de estudiante'),
    },
    tooltip: {
      label: t('Where do I find it?', '¿Dónde lo encuentro?'),
      description: {
        employeeId: t(
          'It’s often on your badge or pay stub. Your employer can tell you.',
          'Suele estar en tu credencial o recibo de pago. Tu empleador puede dártelo.',
        ),
        memberId: t(
          'It’s on the front of your ID card, under your name.',
          'Está al frente de tu tarjeta, debajo de tu nombre.',
        ),
        studentId: t('It’s on the card your school gave you.', 'Está en la credencial que te dio tu escuela.'),
      },
    },
    formErrors: {
      fieldRequired: t('${fieldName} is required.', 'El campo ${fieldName} es obligatorio.'),
      invalidFieldError: t('${fieldName} isn’t valid.', 'El campo ${fieldName} no es válido.'),
      invalidPhoneNumber: t('Enter a 10-digit phone number.', 'Escribe un número de 10 dígitos.'),
    },
    mismatch: {
      title: t('That doesn’t match our records', 'No coincide con nuestros registros'),
      body: t('Check what you entered, or choose another option.', 'Revisa lo que escribiste o elige otra opción.'),
    },
    failed: {
      title: t('We couldn’t confirm it’s you', 'No pudimos confirmar que eres tú'),
      points: [
        t('Go back and register with your member ID.', 'Regresa y regístrate con tu ID de miembro.'),
        t('Or call us, and we’ll help you register.', 'O llámanos y te ayudaremos a registrarte.'),
      ],
    },
  },
  addArn: {
    heading: t('Add a recovery number', 'Agrega un número de recuperación'),
    subheader: t(
      'We’ll send it a code now, and use it if you ever need to recover your account.',
      'Le enviaremos un código ahora y lo usaremos si alguna vez necesitas recuperar tu cuenta.',
    ),
    phoneNumber: t('Phone number', 'Número de teléfono'),
    communicationType: t('How should we send the code?', '¿Cómo te enviamos el código?'),
    sendButton: t('Send code', 'Enviar código'),
    formErrors: {
      communicationTypeRequired: t('Choose a text or a call.', 'Elige un mensaje o una llamada.'),
      phoneNumberInvalid: t('Enter a 10-digit phone number.', 'Escribe un número de 10 dígitos.'),
      phoneNumberRequired: t('Enter your phone number.', 'Escribe tu número de teléfono.'),
    },
  },
  securityQuestions: {
    heading: t('Security questions', 'Preguntas de seguridad'),
    subheader: t(
      'Choose three. We’ll ask them if you ever can’t get a code.',
      'Elige tres. Te las haremos si alguna vez no puedes recibir un código.',
    ),
    question: t('Question ${number}', 'Pregunta ${number}'),
    answer: t('Answer ${number}', 'Respuesta ${number}'),
    choose: t('Choose a question', 'Elige una pregunta'),
    saveButton: t('Save', 'Guardar'),
    formErrors: {
      questionRequired: t('Choose a question.', 'Elige una pregunta.'),
      answerLength: t('Use 4 to 20 characters.', 'Usa de 4 a 20 caracteres.'),
      answerCharacters: t(
        'Use only letters without accents, numbers and spaces.',
        'Usa solo letras sin acentos, números y espacios.',
      ),
      answerIsQuestion: t('The answer can’t repeat the question.', 'La respuesta no puede repetir la pregunta.'),
      answerRepeated: t('Give each question a different answer.', 'Da una respuesta distinta a cada pregunta.'),
    },
  },
});
