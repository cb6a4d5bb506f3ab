import type { Translate } from '@core/content';

/** The documents of a claim. */
export const documents = (t: Translate) => ({
  eobDownload: {
    accessiblePdfButton: t('Accessible PDF', 'PDF accesible'),
    description: t(
      'The accessible version works with screen readers. The standard version looks like the printed one.',
      'La versión accesible funciona con lectores de pantalla. La versión estándar se ve como la impresa.',
    ),
    downloadError: t(
      'We couldn’t download your document. Please try again.',
      'No pudimos descargar su documento. Inténtelo de nuevo.',
    ),
    standardPdfButton: t('Standard PDF', 'PDF estándar'),
    title: t('Choose a version', 'Elija una versión'),
  },
  eobEmail: {
    cancel: t('Cancel', 'Cancelar'),
    close: t('Close', 'Cerrar'),
    emailInput: t('Email address', 'Correo electrónico'),
    emailInputAccessibilityLabel: t(
      'Email address. Separate several addresses with commas.',
      'Correo electrónico. Separe varias direcciones con comas.',
    ),
    emailInputInstructions: t(
      'To send it to more than one address, separate them with commas.',
      'Para enviarlo a más de una dirección, sepárelas con comas.',
    ),
    failed: t(
      'We couldn’t send your email. Please try again.',
      'No pudimos enviar su correo electrónico. Inténtelo de nuevo.',
    ),
    headline: t('Email this explanation of benefits', 'Enviar esta explicación de beneficios'),
    invalidAddress: t('Enter an email address like name@example.com.', 'Ingrese un correo como nombre@example.com.'),
    phiDisclaimer: t(
      'This document shows health information. Email is not always private, so send it only to people you trust.',
      'Este documento muestra información de salud. El correo electrónico no siempre es privado, así que envíelo solo a personas de confianza.',
    ),
    requiredAddress: t('Enter an email address.', 'Ingrese un correo electrónico.'),
    send: t('Send', 'Enviar'),
    sent: t('Your explanation of benefits is on its way.', 'Su explicación de beneficios va en camino.'),
    title: t('Before you send it', 'Antes de enviarlo'),
    tooManyAddresses: t('You can enter up to ${count} addresses.', 'Puede ingresar hasta ${count} direcciones.'),
  },
  notificationDownload: {
    downloadError: t(
      'We couldn’t open this letter. Please try again.',
      'No pudimos abrir esta carta. Inténtelo de nuevo.',
    ),
  },
});
