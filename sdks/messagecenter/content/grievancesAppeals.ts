import type { Translate } from '@core/content';
import { MessageCenter } from '@core/models';

const { APPEAL, GRIEVANCE, PHARMACY } = MessageCenter.GrievancesAppealsType;

export const grievancesAppealsTexts = (t: Translate) => ({
  step: t('Step ${step} of ${steps}', 'Paso ${step} de ${steps}'),
  continue: t('Continue', 'Continuar'),
  cancel: t('Cancel', 'Cancelar'),
  required: t('Choose one.', 'Elija una opción.'),
  disclaimer: t(
    'If waiting could harm your health, contact us so that we can review your case within 72 hours.',
    'Si esperar puede dañar su salud, contáctenos para que revisemos su caso en un plazo de 72 horas.',
  ),
  types: {
    [GRIEVANCE]: {
      name: t('Grievance', 'Queja'),
      description: t(
        'A complaint about your care or our service',
        'Una inconformidad con su atención o nuestro servicio',
      ),
    },
    [APPEAL]: {
      name: t('Appeal', 'Apelación'),
      description: t('A request to change a decision we made', 'Una solicitud para cambiar una decisión nuestra'),
    },
    [PHARMACY]: {
      name: t('Pharmacy grievance', 'Queja de farmacia'),
      description: t(
        'A complaint about a pharmacy or a prescription',
        'Una inconformidad con una farmacia o una receta',
      ),
    },
  },
  cancelModal: {
    title: t('Discard this request?', '¿Descartar esta solicitud?'),
    message: t('Your answers will not be saved.', 'Sus respuestas no se guardarán.'),
    primaryButton: t('Discard', 'Descartar'),
    secondaryButton: t('Keep writing', 'Seguir escribiendo'),
  },
  overview: {
    header: t('What would you like to file?', '¿Qué desea presentar?'),
    topic: t('What is it about?', '¿De qué se trata?'),
    topicPlaceholder: t('Choose one', 'Elija una opción'),
    title: t('Give it a short title', 'Póngale un título breve'),
    titleEmpty: t('Enter a title.', 'Escriba un título.'),
    titleInvalid: t(
      'Use only letters, numbers, spaces, periods, hyphens and apostrophes.',
      'Use solo letras, números, espacios, puntos, guiones y apóstrofos.',
    ),
  },
  contactInfo: {
    header: t('How can we reach you?', '¿Cómo podemos contactarle?'),
    whoFor: t('Who is this ${requestType} for?', '¿Para quién es esta ${requestType}?'),
    contactSelect: {
      label: t('Preferred contact method', 'Medio de contacto preferido'),
      default: t('Choose one', 'Elija una opción'),
      done: t('Done', 'Listo'),
      options: { email: t('Email', 'Correo electrónico'), phone: t('Phone', 'Teléfono') },
    },
    personSelect: {
      default: t('Choose one', 'Elija una opción'),
      done: t('Done', 'Listo'),
      options: { myself: t('Myself', 'Para mí'), someoneElse: t('Someone else', 'Otra persona') },
    },
    phoneNumber: {
      label: t('Phone number', 'Número de teléfono'),
      default: '(555) 555-0100',
      errors: {
        empty: t('Enter a phone number.', 'Escriba un número de teléfono.'),
        invalid: t('A phone number has ten digits.', 'El número de teléfono tiene diez dígitos.'),
      },
    },
    emailAddress: {
      label: t('Email address', 'Dirección de correo electrónico'),
      errors: {
        empty: t('Enter an email address.', 'Escriba un correo electrónico.'),
        invalid: t('Check this email address.', 'Revise este correo electrónico.'),
      },
    },
    anothersName: {
      label: t("The other person's full name", 'Nombre completo de la otra persona'),
      errors: {
        empty: t('Enter their name.', 'Escriba su nombre.'),
        invalid: t('Enter a first and a last name.', 'Escriba un nombre y un apellido.'),
      },
    },
    authorizationReferenceNumber: {
      title: t('Authorization reference number', 'Número de referencia de la autorización'),
      linkLabel: t('Where to find the reference number', 'Dónde encontrar el número de referencia'),
      body: t(
        'It is at the top of the letter in which we told you our decision.',
        'Está en la parte superior de la carta en la que le comunicamos nuestra decisión.',
      ),
      errors: { empty: t('Enter the reference number.', 'Escriba el número de referencia.') },
    },
    prescriptionName: {
      title: t('Prescription name', 'Nombre del medicamento'),
      linkLabel: t('Where to find the prescription name', 'Dónde encontrar el nombre del medicamento'),
      body: t(
        'It is on the label of your medicine and in our letter. Include the strength.',
        'Está en la etiqueta del medicamento y en nuestra carta. Incluya la dosis.',
      ),
      errors: { empty: t('Enter the name of the prescription.', 'Escriba el nombre del medicamento.') },
    },
    claimNumber: { label: t('Claim number', 'Número de reclamación') },
    doctorsName: { label: t("Doctor's name", 'Nombre del médico') },
  },
  moreDetails: {
    header: t('Tell us more', 'Cuéntenos más'),
    messageTitle: t('Describe your ${requestType}', 'Describa su ${requestType}'),
    grievanceTitle: t('grievance', 'queja'),
    appealTitle: t('appeal', 'apelación'),
    note: t(
      'Include dates, names and what you would like us to do.',
      'Incluya fechas, nombres y lo que desea que hagamos.',
    ),
  },
  preview: {
    header: t('Review and submit', 'Revise y envíe'),
    type: t('Type of request', 'Tipo de solicitud'),
    topic: t('Topic', 'Tema'),
    title: t('Title', 'Título'),
    onBehalfOf: t('On behalf of', 'En nombre de'),
    details: t('Details', 'Detalles'),
    submit: t('Submit', 'Enviar'),
  },
});
