/*
 * Texts for two email forms, one for a list of documents and one for an explanation of benefits.
 * Both spread the same emailForm texts first and then add their own titles and errors.
 */
import type { Translate } from '@core/content';

/**
 * ${count} is a literal marker to be filled in with the limit: with 5, the error reads "Enter no
 * more than 5 addresses." The instructions and the error should get the same number.
 */
const emailForm = (t: Translate) => ({
  accessibilityEmailInputLabel: t('Email address. ', 'Correo electrónico. '),
  buttonContainer: { primaryButtonTitle: t('Send', 'Enviar'), secondaryButtonTitle: t('Cancel', 'Cancelar') },
  emailInputInstructions: t(
    'Enter up to ${count} addresses, separated by commas.',
    'Ingrese hasta ${count} direcciones, separadas por comas.',
  ),
  emailInputInvalidError: t('Enter a valid email address.', 'Ingrese un correo electrónico válido.'),
  emailInputLabel: t('name@example.com', 'nombre@example.com'),
  emailInputLengthInvalidError: t(
    'Enter no more than ${count} addresses.',
    'Ingrese ${count} direcciones como máximo.',
  ),
});

/**
 * medicalTitle and covidTitle are phrases that fit the ${title} marker, as in "Send the list of
 * documents for a medical claim to". The Spanish sentence has "una" before the marker, so a new
 * phrase there must be feminine and singular.
 */
export const emailDocument = (t: Translate) => ({
  ...emailForm(t),
  apiError: {
    body: t('Please try again in a few minutes.', 'Inténtelo de nuevo en unos minutos.'),
    title: t('We couldn’t send the email', 'No pudimos enviar el correo'),
  },
  covidTitle: t('test kit claim', 'reclamación de kit de prueba'),
  emailInputTitle: t(
    'Send the list of documents for a ${title} to',
    'Enviar la lista de documentos para una ${title} a',
  ),
  medicalTitle: t('medical claim', 'reclamación médica'),
  title: t('Email the List', 'Enviar la lista'),
});

export const emailEob = (t: Translate) => ({
  ...emailForm(t),
  downloadError: {
    body: t('We can email it to you instead.', 'Podemos enviársela por correo electrónico.'),
    title: t('We couldn’t open your explanation of benefits', 'No pudimos abrir su explicación de beneficios'),
  },
  emailInputEmptyError: t('Enter an email address.', 'Ingrese un correo electrónico.'),
  emailInputTitle: t('Email address', 'Correo electrónico'),
  subHeader: t(
    'The statement holds health information, so send it only to addresses you trust.',
    'El resumen contiene información de salud, así que envíelo solo a direcciones de su confianza.',
  ),
  title: t('Email Your EOB', 'Enviar su EOB'),
});
