/*
 * Builds the texts for the chat's message blocks, for attaching files and for errors. Each call of
 * `t` takes the English wording first and the Spanish second. The card texts are spread in beside
 * the others, so a card is read as content.blockKit.inlineIdCard, with no level of its own for
 * cards.
 */
import type { Translate } from '@core/content';

import { cardTexts } from './cards';

/**
 * The card texts are spread first, so a key added below with the same name would replace one of
 * them. The upload limit is a number among the texts: 6 * 1024 * 1024 is 6,291,456 bytes, while
 * the messages speak of MB, so the limit has to be divided by 1024 twice to give the 6 that fits
 * {size}. Keep the failed and unsettled messages apart: the first says that nothing was sent and
 * invites another try, the second admits that the message or file may have arrived, where sending
 * again could make a duplicate.
 */
export const blockKitTexts = (t: Translate) => ({
  ...cardTexts(t),
  chatAttachmentUpload: {
    info: t('One file of up to {size} MB', 'Un archivo de hasta {size} MB'),
    permissionDenied: t(
      'To attach a file, allow access to your files in your phone’s settings.',
      'Para adjuntar un archivo, permita el acceso a sus archivos en los ajustes del teléfono.',
    ),
    title: t('Attach a file', 'Adjuntar un archivo'),
    /** In bytes. */
    totalUploadSizeLimit: 6 * 1024 * 1024,
    validationErrors: {
      duplicateFile: t('You have already attached this file.', 'Ya adjuntó este archivo.'),
      genericError: t(
        'We couldn’t attach this file. Please choose another one.',
        'No pudimos adjuntar este archivo. Elija otro.',
      ),
      invalidFileType: t(
        'This type of file can’t be sent. Please choose a picture, PDF, Word or Excel file.',
        'Este tipo de archivo no se puede enviar. Elija una imagen o un archivo PDF, Word o Excel.',
      ),
      maxTotalSize: t('This file is larger than {size} MB.', 'Este archivo supera los {size} MB.'),
      uploadFailed: t(
        'We couldn’t send this file. Press Send to try again.',
        'No pudimos enviar este archivo. Pulse Enviar para intentarlo de nuevo.',
      ),
      uploadUnsettled: t(
        'We can’t tell whether this file arrived. Remove it and ask first, or press Send to send it again.',
        'No podemos saber si este archivo llegó. Quítelo y pregunte primero, o pulse Enviar para volver a enviarlo.',
      ),
    },
  },
  errorNodes: {
    contactUs: t('Contact us', 'Contáctenos'),
    genericError: t(
      'Sorry, something went wrong and your message wasn’t sent. Please try again, or contact us.',
      'Lo sentimos, algo falló y su mensaje no se envió. Inténtelo de nuevo o contáctenos.',
    ),
    loadError: t(
      'Sorry, the chat isn’t available right now. Please come back in a few minutes, or contact us.',
      'Lo sentimos, el chat no está disponible en este momento. Vuelva en unos minutos o contáctenos.',
    ),
    maxUnansweredPollsReached: t(
      'Sorry, I can’t find an answer at the moment. Please ask again, or contact us.',
      'Lo sentimos, no encuentro una respuesta en este momento. Pregunte de nuevo o contáctenos.',
    ),
    unsettled: t(
      'Sorry, the connection broke, and we can’t tell whether your message arrived. If no answer comes, please send it again, or contact us.',
      'Lo sentimos, se cortó la conexión y no podemos saber si su mensaje llegó. Si no recibe respuesta, envíelo de nuevo o contáctenos.',
    ),
  },
});
