/*
 * Builds the texts of the cards shown in the chat, such as benefits, claims and the ID card, each
 * in English and Spanish. blockKitTexts spreads the result into its own, so the keys here must
 * differ from the keys there.
 */
import type { Translate } from '@core/content';

/**
 * The placeholders stand in single quotes on purpose: JavaScript leaves '${spent} of ${total}' as
 * it is, to be filled in later, whereas backticks would look for variables of those names at once.
 * A placeholder needs the same name in both languages, though its place in the sentence may
 * differ.
 */
export const cardTexts = (t: Translate) => ({
  chatAttachmentDownload: {
    downloadComplete: t('Your file has been saved.', 'Su archivo se guardó.'),
    downloadFailed: t(
      'We couldn’t open this file. Please try again.',
      'No pudimos abrir este archivo. Inténtelo de nuevo.',
    ),
    label: t('File: ${name}, size: ${size}', 'Archivo: ${name}, tamaño: ${size}'),
  },
  chatButton: { more: t('More options', 'Más opciones') },
  inlineBenefit: {
    hideNote: t('Hide plan note', 'Ocultar nota del plan'),
    planSummary: t('Plan summary', 'Resumen del plan'),
    progress: t('${spent} of ${total}', '${spent} de ${total}'),
    showNote: t('Show plan note', 'Mostrar nota del plan'),
  },
  inlineClaims: {
    details: t('Claim details', 'Detalles de la reclamación'),
    detailsOf: t('Claim details, ${number}', 'Detalles de la reclamación ${number}'),
    responsibility: t('You may owe', 'Usted podría deber'),
  },
  inlineIdCard: {
    back: t('Back of your ID card', 'Reverso de su tarjeta'),
    download: t('Download your ID card', 'Descargar su tarjeta'),
    email: t('Email your ID card', 'Enviar su tarjeta por correo electrónico'),
    enlarge: t('Enlarge your ID card', 'Ampliar su tarjeta'),
    fax: t('Fax your ID card', 'Enviar su tarjeta por fax'),
    front: t('Front of your ID card', 'Frente de su tarjeta'),
    more: t('More', 'Más'),
    moreLabel: t('More about your ID cards', 'Más sobre sus tarjetas'),
    share: t('Share', 'Compartir'),
    turn: t('Turn the card over', 'Voltear la tarjeta'),
  },
});
