import type { Translate } from '@core/content';

import { memberValidationTexts } from './registration/memberValidation';
import { registrationStepTexts } from './registration/steps';

/** The member information form, which registration and recovery share. */
export const sharedTexts = (t: Translate) => ({
  common: {
    required: t('required', 'obligatorio'),
    callLink: t('Need help? Call us', '¿Necesitas ayuda? Llámanos'),
    securityQuestionsLink: t('Answer security questions instead', 'Responder preguntas de seguridad'),
  },
  identifiers: {
    activationCode: {
      title: t('Activation code', 'Código de activación'),
      description: t('From your welcome letter or email', 'Está en tu carta o correo de bienvenida'),
    },
    emailAddress: {
      title: t('Email address', 'Correo electrónico'),
      description: t('The one you use for your account', 'El que usas para tu cuenta'),
    },
    employeeId: {
      title: t('Employee ID', 'ID de empleado'),
      description: t('If your plan is through your job', 'Si tu plan es de tu trabajo'),
    },
    memberId: {
      title: t('Member ID', 'ID de miembro'),
      description: t('On the front of your ID card', 'Está al frente de tu tarjeta'),
    },
    stateRid: {
      title: t('State Medicaid ID', 'ID estatal de Medicaid'),
      description: t('The number your state gave you', 'El número que te dio tu estado'),
    },
    studentId: {
      title: t('Student ID', 'ID de estudiante'),
      description: t('If your plan is through your school', 'Si tu plan es de tu escuela'),
    },
  },
  register: {
    ...registrationStepTexts(t),
    validateMemberInfo: {
      heading: t('Tell us who you are', 'Dinos quién eres'),
      subheader: t(
        'Enter the member’s details as they are on the ID card.',
        'Escribe los datos del miembro como aparecen en la tarjeta.',
      ),
      subheaderWithoutId: t(
        'No ID at hand? Leave it blank, and we’ll confirm it’s you another way.',
        '¿No tienes tu ID a la mano? Déjalo en blanco y confirmaremos tu identidad de otra forma.',
      ),
      signInPrompt: t('Already registered?', '¿Ya te registraste?'),
      placeholders: {
        enter: t('Enter your', 'Escribe tu'),
        firstName: t('Enter your first name', 'Escribe tu nombre'),
        lastName: t('Enter your last name', 'Escribe tu apellido'),
        dateOfBirth: t('MM/DD/YYYY', 'MM/DD/AAAA'),
      },
    },
  },
  validateMemberInfo: {
    ...memberValidationTexts(t),
    continueButton: t('Continue', 'Continuar'),
    signIn: t('Log in', 'Inicia sesión'),
    memberFields: {
      id: { toolTipAccessibilityLabel: t('Where to find your member ID', 'Dónde encontrar tu ID de miembro') },
      firstName: t('First name', 'Nombre'),
      lastName: t('Last name', 'Apellido'),
      dateOfBirth: t('Date of birth', 'Fecha de nacimiento'),
    },
    formErrors: {
      idRequired: t('Fill in this field.', 'Completa este campo.'),
      idInvalid: t('Use only letters and numbers, without spaces.', 'Usa solo letras y números, sin espacios.'),
      emailInvalid: t('Enter an address like name@example.com.', 'Escribe una dirección como nombre@example.com.'),
      firstNameRequired: t('Enter your first name.', 'Escribe tu nombre.'),
      lastNameRequired: t('Enter your last name.', 'Escribe tu apellido.'),
      nameInvalid: t('Write it as it is on your ID card.', 'Escríbelo como aparece en tu tarjeta.'),
      dateOfBirthRequired: t('Enter your date of birth.', 'Escribe tu fecha de nacimiento.'),
      dateOfBirthInvalid: t('Enter a past date as MM/DD/YYYY.', 'Escribe una fecha pasada como MM/DD/AAAA.'),
      tooYoung: t(
        'You must be at least ${age} to have an account.',
        'Debes tener al menos ${age} años para tener una cuenta.',
      ),
    },
    memberIdDrawer: {
      memberIdHeading: t('Find your member ID', 'Encuentra tu ID de miembro'),
      memberIdTitle: t(
        'It’s on the front of your ID card, under your name. Enter all of its letters and numbers.',
        'Está al frente de tu tarjeta, debajo de tu nombre. Escribe todas sus letras y números.',
      ),
    },
    scanIdInformationDrawer: {
      scanIdHeading: t('Scan your ID card', 'Escanea tu tarjeta'),
      scanIdTitle: t(
        'Take a photo of the front of your card, and we’ll fill in your name and member ID.',
        'Toma una foto del frente de tu tarjeta y completaremos tu nombre y tu ID de miembro.',
      ),
      scanTitle: t('Open the camera', 'Abrir la cámara'),
      cancelScanTitle: t('I’ll type it instead', 'Prefiero escribirlo'),
    },
    scan: {
      link: t('Scan your ID card', 'Escanea tu tarjeta'),
      cameraTitle: t('Front of your ID card', 'Frente de tu tarjeta'),
      cameraHelp: t('Fit the card inside the frame.', 'Coloca la tarjeta dentro del marco.'),
      reviewTitle: t('Check your photo', 'Revisa tu foto'),
      reviewHelp: t(
        'Make sure your name and member ID are easy to read.',
        'Asegúrate de que tu nombre y tu ID se lean bien.',
      ),
      photo: t('The photo of your ID card', 'La foto de tu tarjeta'),
      usePhoto: t('Use this photo', 'Usar esta foto'),
      retake: t('Take another', 'Tomar otra'),
      uploadError: t(
        'We couldn’t read your card. Take another photo, or type your details.',
        'No pudimos leer tu tarjeta. Toma otra foto o escribe tus datos.',
      ),
    },
  },
});
