import type { Translate } from '@core/content';

import { memberValidationTexts } from './registration/memberValidation';
import { registrationStepTexts } from './registration/steps';

/** The member information form, which registration and recovery share. */
export const sharedTexts = (t: Translate) => ({
  common: {
    idle: {
      title: t('We’re back at the start', 'Volvimos al inicio'),
      message: t(
        'For your privacy, registration and recovery end after 15 minutes without use. If you had just saved a password or created an account, try logging in.',
        'Por su privacidad, el registro y la recuperación terminan tras 15 minutos sin uso. Si acababa de guardar una contraseña o crear una cuenta, intente iniciar sesión.',
      ),
    },
    required: t('required', 'obligatorio'),
    callLink: t('Need help? Call us', '¿Necesita ayuda? Llámenos'),
    securityQuestionsLink: t('Answer security questions instead', 'Responder preguntas de seguridad'),
  },
  identifiers: {
    activationCode: {
      title: t('Activation code', 'Código de activación'),
      description: t('From your welcome letter or email', 'Está en su carta o correo de bienvenida'),
    },
    emailAddress: {
      title: t('Email address', 'Correo electrónico'),
      description: t('The one you use for your account', 'El que usa para su cuenta'),
    },
    employeeId: {
      title: t('Employee ID', 'ID de empleado'),
      description: t('If your plan is through your job', 'Si su plan es de su trabajo'),
    },
    memberId: {
      title: t('Member ID', 'ID de miembro'),
      description: t('On the front of your ID card', 'Está al frente de su tarjeta'),
    },
    stateRid: {
      title: t('State Medicaid ID', 'ID estatal de Medicaid'),
      description: t('The number your state gave you', 'El número que le dio su estado'),
    },
    studentId: {
      title: t('Student ID', 'ID de estudiante'),
      description: t('If your plan is through your school', 'Si su plan es de su escuela'),
    },
  },
  register: {
    ...registrationStepTexts(t),
    validateMemberInfo: {
      heading: t('Tell us who you are', 'Díganos quién es'),
      subheader: t(
        'Enter the member’s details as they are on the ID card.',
        'Escriba los datos del miembro como aparecen en la tarjeta.',
      ),
      subheaderWithoutId: t(
        'No ID at hand? Leave it blank, and we’ll confirm it’s you another way.',
        '¿No tiene su ID a la mano? Déjelo en blanco y confirmaremos su identidad de otra forma.',
      ),
      signInPrompt: t('Already registered?', '¿Ya se registró?'),
      placeholders: {
        enter: t('Enter your', 'Escriba su'),
        firstName: t('Enter your first name', 'Escriba su nombre'),
        lastName: t('Enter your last name', 'Escriba su apellido'),
        dateOfBirth: t('MM/DD/YYYY', 'MM/DD/AAAA'),
      },
    },
  },
  validateMemberInfo: {
    ...memberValidationTexts(t),
    continueButton: t('Continue', 'Continuar'),
    signIn: t('Log in', 'Inicie sesión'),
    memberFields: {
      id: { toolTipAccessibilityLabel: t('Where to find your member ID', 'Dónde encontrar su ID de miembro') },
      firstName: t('First name', 'Nombre'),
      lastName: t('Last name', 'Apellido'),
      dateOfBirth: t('Date of birth', 'Fecha de nacimiento'),
    },
    formErrors: {
      idRequired: t('Fill in this field.', 'Complete este campo.'),
      idInvalid: t('Use only letters and numbers, without spaces.', 'Use solo letras y números, sin espacios.'),
      emailInvalid: t('Enter an address like name@example.com.', 'Escriba una dirección como nombre@example.com.'),
      firstNameRequired: t('Enter your first name.', 'Escriba su nombre.'),
      lastNameRequired: t('Enter your last name.', 'Escriba su apellido.'),
      nameInvalid: t('Write it as it is on your ID card.', 'Escríbalo como aparece en su tarjeta.'),
      dateOfBirthRequired: t('Enter your date of birth.', 'Escriba su fecha de nacimiento.'),
      dateOfBirthInvalid: t('Enter a past date as MM/DD/YYYY.', 'Escriba una fecha pasada como MM/DD/AAAA.'),
      tooYoung: t(
        'You must be at least ${age} to have an account.',
        'Debe tener al menos ${age} años para tener una cuenta.',
      ),
    },
    memberIdDrawer: {
      memberIdHeading: t('Find your member ID', 'Encuentre su ID de miembro'),
      memberIdTitle: t(
        'It’s on the front of your ID card, under your name. Enter all of its letters and numbers.',
        'Está al frente de su tarjeta, debajo de su nombre. Escriba todas sus letras y números.',
      ),
    },
    scanIdInformationDrawer: {
      scanIdHeading: t('Scan your ID card', 'Escanee su tarjeta'),
      scanIdTitle: t(
        'Take a photo of the front of your card, and we’ll fill in your name and member ID.',
        'Tome una foto del frente de su tarjeta y completaremos su nombre y su ID de miembro.',
      ),
      scanTitle: t('Open the camera', 'Abrir la cámara'),
      cancelScanTitle: t('I’ll type it instead', 'Prefiero escribirlo'),
    },
    scan: {
      link: t('Scan your ID card', 'Escanee su tarjeta'),
      cameraTitle: t('Front of your ID card', 'Frente de su tarjeta'),
      cameraHelp: t('Fit the card inside the frame.', 'Coloque la tarjeta dentro del marco.'),
      reviewTitle: t('Check your photo', 'Revise su foto'),
      reviewHelp: t(
        'Make sure your name and member ID are easy to read.',
        'Asegúrese de que su nombre y su ID se lean bien.',
      ),
      photo: t('The photo of your ID card', 'La foto de su tarjeta'),
      usePhoto: t('Use this photo', 'Usar esta foto'),
      retake: t('Take another', 'Tomar otra'),
      uploadError: t(
        'We couldn’t read your card. Take another photo, or type your details.',
        'No pudimos leer su tarjeta. Tome otra foto o escriba sus datos.',
      ),
    },
  },
});
