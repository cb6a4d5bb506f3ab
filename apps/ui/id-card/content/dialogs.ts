/*
 * Holds the texts of the ID card dialogs in English and Spanish, and hands them out as one object
 * with a key for each dialog. The caller passes in the translator, and each text goes through it
 * as a pair, English first. Texts that several dialogs share come from two helpers, spread in at
 * the top of a dialog, so a key of the same name further down would replace the shared one.
 * Placeholders such as ${name} stand in plain quotes, so JavaScript leaves them as they are; both
 * languages must spell them alike to be filled in the same way.
 */
import type { Translate } from '@core/content';

/**
 * Shared by downloadColdStateDialog and viewWithoutSigninDialog, so a change here shows up in
 * both. Neither has a cancel text of its own: both take it from here and would lose it if it were
 * removed. The points have to hold whether one card is saved or all of them, since the second
 * dialog offers both. They also lean on other texts: the promise that a card can be removed is met
 * by removeIdCardDialog. It is a function and not a constant because the texts need the translator
 * given to dialogTexts.
 */
const ofSaving = (t: Translate) => ({
  cancel: t('Cancel', 'Cancelar'),
  pointsToRemember: [
    t('Your card stays on this phone after you log out.', 'Su tarjeta queda en este teléfono al cerrar la sesión.'),
    t('Anyone who can unlock this phone can see it.', 'Quien pueda desbloquear este teléfono podrá verla.'),
    t('You can remove it at any time.', 'Puede eliminarla en cualquier momento.'),
  ],
  pointsToRememberTitle: t('Good to know', 'Tenga en cuenta'),
});

/**
 * Shared by the dialogs for email, fax and post, where a request can get through although no
 * answer comes back. That is why this text, unlike the error texts of those dialogs, does not ask
 * the member to try again: a second request could send the card twice. It names no channel, so
 * that it fits all three, and should stay that way. The download dialog goes without it, as its
 * error text can simply invite another try. Each of the three dialogs still has its own error text
 * for a request that failed.
 */
const ofSending = (t: Translate) => ({
  unsettled: t(
    'We can’t tell whether your request arrived. Your card may already be on its way.',
    'No podemos saber si su solicitud llegó. Es posible que su tarjeta ya esté en camino.',
  ),
});

/** By the dialog that shows them. */
export const dialogTexts = (t: Translate) => ({
  addToWalletModal: {
    addAllCardsButton: t('Add all cards', 'Agregar todas las tarjetas'),
    addThisCardButton: t('Add the card of ${name}', 'Agregar la tarjeta de ${name}'),
    adding: t('Adding to ${walletName}…', 'Agregando a ${walletName}…'),
    cancel: t('Close', 'Cerrar'),
    confirmDescription: t(
      'Keep your ID card with your other cards and passes.',
      'Guarde su tarjeta junto a sus otras tarjetas y pases.',
    ),
    confirmTitle: t('Add to your wallet', 'Agregar a su billetera'),
    errorAddFailed: t(
      'We couldn’t add your card to ${walletName}. Please try again.',
      'No pudimos agregar su tarjeta a ${walletName}. Por favor, inténtelo de nuevo.',
    ),
    errorWalletUnavailable: t(
      '${walletName} is not available on this device.',
      '${walletName} no está disponible en este dispositivo.',
    ),
  },
  downloadColdStateDialog: {
    ...ofSaving(t),
    description: t(
      'Save this ID card to see it without logging in, even with no connection.',
      'Guarde esta tarjeta para verla sin iniciar sesión, incluso sin conexión.',
    ),
    downloadNow: t('Save now', 'Guardar ahora'),
    title: t('Save your ID card', 'Guarde su tarjeta'),
  },
  downloadIdCardDialog: {
    cancel: t('Cancel', 'Cancelar'),
    download: t('Download', 'Descargar'),
    downloadError: t(
      'We couldn’t download every ID card. Please try again.',
      'No pudimos descargar todas las tarjetas. Por favor, inténtelo de nuevo.',
    ),
    downloadIdCardErrorAlert: t('We couldn’t download every ID card.', 'No pudimos descargar todas las tarjetas.'),
    downloadIdCardSuccessAlert: t('Your ID card was downloaded.', 'Se descargó su tarjeta de identificación.'),
    image: t('Picture (PNG)', 'Imagen (PNG)'),
    instruction: t('Choose the kind of file.', 'Elija el tipo de archivo.'),
    pdf: t('Document (PDF)', 'Documento (PDF)'),
    title: t('Download ID cards', 'Descargar tarjetas'),
  },
  emailIdCard: {
    ...ofSending(t),
    cancel: t('Cancel', 'Cancelar'),
    emailEmptyError: t('Enter an email address.', 'Ingrese una dirección de correo electrónico.'),
    emailIdCardErrorAlert: t(
      'We couldn’t email your ID card. Please try again.',
      'No pudimos enviar su tarjeta. Por favor, inténtelo de nuevo.',
    ),
    emailInput: t('Email address', 'Correo electrónico'),
    emailInputInstructions: t(
      'You can enter up to ${count} addresses. Put a comma between them.',
      'Puede ingresar hasta ${count} direcciones. Sepárelas con una coma.',
    ),
    emailInvalidError: t(
      'Enter valid email addresses, with a comma between them.',
      'Ingrese direcciones válidas, separadas por una coma.',
    ),
    emailLengthInvalidError: t('Enter no more than ${count} addresses.', 'Ingrese un máximo de ${count} direcciones.'),
    headline: t('Email ID card', 'Enviar tarjeta por correo electrónico'),
    phiDisclaimer: t(
      'The email holds personal health information. Send it only to people you trust.',
      'El correo contiene información médica personal. Envíelo solo a personas de confianza.',
    ),
    send: t('Send', 'Enviar'),
  },
  faxIdCard: {
    ...ofSending(t),
    cancel: t('Cancel', 'Cancelar'),
    errors: {
      faxNumberEmptyError: t('Enter a fax number.', 'Ingrese un número de fax.'),
      faxNumberInvalidError: t('Enter a fax number of 10 digits.', 'Ingrese un número de fax de 10 dígitos.'),
      recipientNameEmptyError: t('Enter the recipient’s name.', 'Ingrese el nombre del destinatario.'),
      recipientNameInvalidError: t(
        'Use only letters, numbers and simple punctuation.',
        'Use solo letras, números y puntuación simple.',
      ),
    },
    faxIdCardErrorAlert: t(
      'We couldn’t fax your ID card. Please try again.',
      'No pudimos enviar su tarjeta por fax. Por favor, inténtelo de nuevo.',
    ),
    faxNumber: t('Fax number', 'Número de fax'),
    messageLabel: t('Message', 'Mensaje'),
    messagePlaceholder: t(
      'The ID cards you asked for are on the next pages.',
      'Las tarjetas que solicitó están en las páginas siguientes.',
    ),
    recipientName: t('Recipient', 'Destinatario'),
    send: t('Send', 'Enviar'),
    subjectFormat: t('ID card of ${names}', 'Tarjeta de identificación de ${names}'),
    subjectLabel: t('Subject', 'Asunto'),
    title: t('Fax ID card', 'Enviar tarjeta por fax'),
  },
  mailIdCardDialog: {
    ...ofSending(t),
    cancel: t('Cancel', 'Cancelar'),
    contactUs: t('Contact us', 'Contáctenos'),
    description: t(
      'We’ll mail a printed card. It takes 7 to 10 business days.',
      'Le enviaremos una tarjeta impresa. Tarda de 7 a 10 días hábiles.',
    ),
    errorMessage: t('Something went wrong. Please try again.', 'Algo salió mal. Por favor, inténtelo de nuevo.'),
    mailIdCardSuccessAlert: t('Your printed ID card is on its way.', 'Su tarjeta impresa está en camino.'),
    mailingAddress: t('Mailing address', 'Dirección postal'),
    noAddressFound: t('We have no address for you.', 'No tenemos su dirección.'),
    noAddressInstruction: t('${contactUsLink} to add your address.', '${contactUsLink} para agregar su dirección.'),
    submit: t('Mail it', 'Enviar'),
    title: t('Mail ID card', 'Enviar tarjeta por correo postal'),
  },
  removeIdCardDialog: {
    cancel: t('Cancel', 'Cancelar'),
    errorMessage: t(
      'We couldn’t remove your ID card. Please try again.',
      'No pudimos eliminar su tarjeta. Por favor, inténtelo de nuevo.',
    ),
    removeAll: t('Remove all saved ID cards', 'Eliminar todas las tarjetas guardadas'),
    removeSingle: t('Remove this ID card', 'Eliminar esta tarjeta'),
    supporting: t('You’ll need to log in to see it again.', 'Tendrá que iniciar sesión para verla de nuevo.'),
    title: t('Remove saved ID card?', '¿Eliminar la tarjeta guardada?'),
  },
  viewWithoutSigninDialog: {
    ...ofSaving(t),
    primaryButton: t('Save this ID card', 'Guardar esta tarjeta'),
    supporting: t(
      'Save your ID card on this phone and open it from the login screen, even with no connection.',
      'Guarde su tarjeta en este teléfono y ábrala desde la página de inicio de sesión, incluso sin conexión.',
    ),
    title: t('View your ID card without logging in', 'Vea su tarjeta sin iniciar sesión'),
    viewAll: t('Save all ID cards', 'Guardar todas las tarjetas'),
  },
});
