/*
 * Holds the wording for sending a card by email, fax or mail, and for asking to have it emailed
 * once it is ready. SendForm reads the sendIdCard section for its buttons, and picks one of the
 * email, fax and mail sections by its name prop. IdCardErrorBanner takes its two sets of titles
 * and bodies from sendIdCard as well.
 */
import type { Translate } from '@core/content';

/**
 * The email, fax and mail sections must each keep subHeader and successMessage, which SendForm
 * reads by those names; idCardUnavailableModal has a description instead and does not fit that
 * form. The address limit is a ${count} placeholder filled from MAX_EMAIL_ADDRESSES in SendForm,
 * so the intro follows the constant. The 10 digits of a fax number and the 7 to 10 days for mail
 * are written out, and must be edited by hand in both languages. In mailIdCard, contactUs is in
 * lower case because it goes into the middle of changeAddressRestriction, unlike the link text in
 * sendIdCard.
 */
export const sendingTexts = (t: Translate) => ({
  sendIdCard: {
    send: t('Send', 'Enviar'),
    cancel: t('Cancel', 'Cancelar'),
    errorTitle: t('We couldn’t send your request', 'No pudimos enviar su solicitud'),
    errorBannerBody: t('Please try again, or ask us for help.', 'Inténtelo de nuevo o pídanos ayuda.'),
    unsettledTitle: t('The connection was lost', 'Se perdió la conexión'),
    unsettledBody: t(
      'We can’t tell whether your request arrived. Your card may already be on its way.',
      'No podemos saber si su solicitud llegó. Es posible que su tarjeta ya esté en camino.',
    ),
    contactUs: t('Contact us', 'Contáctenos'),
  },
  emailIdCard: {
    title: t('Email ID Card', 'Enviar por correo electrónico'),
    subHeader: t(
      'Email ${name}’s ID card. Enter up to ${count} addresses, separated by commas.',
      'Envíe la tarjeta de ${name} a un máximo de ${count} direcciones. Sepárelas con comas.',
    ),
    email: t('Email address', 'Correo electrónico'),
    subject: t('Subject (optional)', 'Asunto (opcional)'),
    invalid: t('Enter a valid email address.', 'Ingrese un correo electrónico válido.'),
    tooMany: t('Enter no more than ${count} addresses.', 'Ingrese un máximo de ${count} direcciones.'),
    required: t('Enter an email address.', 'Ingrese un correo electrónico.'),
    successMessage: t('Your ID card was emailed', 'Su tarjeta se envió por correo electrónico'),
  },
  faxIdCard: {
    title: t('Fax ID Card', 'Enviar por fax'),
    subHeader: t(
      'Fax ${name}’s ID card to a doctor’s office or pharmacy.',
      'Envíe por fax la tarjeta de ${name} a un consultorio o a una farmacia.',
    ),
    recipient: t('Recipient’s name', 'Nombre del destinatario'),
    faxNumber: t('Fax number', 'Número de fax'),
    recipientRequired: t('Enter who the fax is for.', 'Indique para quién es el fax.'),
    faxNumberInvalid: t('Enter a 10-digit fax number.', 'Ingrese un número de fax de 10 dígitos.'),
    successMessage: t('Your ID card was faxed', 'Su tarjeta se envió por fax'),
  },
  mailIdCard: {
    title: t('Mail ID Card', 'Enviar por correo postal'),
    subHeader: t(
      'We will mail a printed card for ${name}. It takes 7 to 10 business days to arrive.',
      'Enviaremos una tarjeta impresa para ${name}. Tarda de 7 a 10 días hábiles en llegar.',
    ),
    addressTitle: t('Mailing address', 'Dirección postal'),
    changeAddress: t('Change address', 'Cambiar la dirección'),
    changeAddressRestriction: t('To change this address, ${contactUs}.', 'Para cambiar esta dirección, ${contactUs}.'),
    contactUs: t('contact us', 'contáctenos'),
    noAddressFound: t('We have no address on file.', 'No tenemos una dirección registrada.'),
    successMessage: t('Your printed card is on its way', 'Su tarjeta impresa está en camino'),
  },
  idCardUnavailableModal: {
    title: t('Your card isn’t ready yet', 'Su tarjeta aún no está lista'),
    description: t(
      'We can email it as soon as it is. Enter up to ${count} addresses, separated by commas.',
      'Podemos enviarla por correo electrónico en cuanto lo esté. Ingrese hasta ${count} direcciones, separadas por comas.',
    ),
    submit: t('Email it when ready', 'Enviarla cuando esté lista'),
    successMessage: t(
      'We will email your card as soon as it is ready',
      'Le enviaremos su tarjeta en cuanto esté lista',
    ),
  },
});
