/*
 * Saves or shares the PDF of the modal, in a different way on each platform. On iOS it writes a
 * temporary file, closes the modal, opens the share sheet and then removes the file. Elsewhere it
 * hands the base64 text to the Android download and leaves the modal open.
 */
import { androidDownloadBase64, removeFilteAtPath, writeFileToDocuments } from '@core/files';
import { EncodingType, MimeType } from '@core/models';
import { consoleLog } from '@core/utils';
import { showAlert } from '@platform/alert';
import { files } from '@platform/files';
import { system } from '@platform/system';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PdfDisplayModal } from '../../services/types';

async function shareFromDocuments(saveName: string, data: string, beforeOpen: () => void): Promise<void> {
  const path = await writeFileToDocuments(saveName, 'pdf', data, EncodingType.BASE64);
  // Called after the file is written, so that a failed write leaves the modal open and reaches the
  // alert in shareOptions.
  beforeOpen();
  try {
    await files.share(path, MimeType.PDF);
  } catch (error) {
    // Not thrown again: a failed share is logged without an alert.
    consoleLog.warn('The share sheet failed', error);
  } finally {
    // Waits for the share to settle and runs after a failure too, so that no copy of the document
    // stays behind.
    await removeFilteAtPath(path);
  }
}

/** `closeModal` makes way for the share sheet, which opens only once no window is left. */
export function usePdfDisplay({ base64PDF = '', saveName }: PdfDisplayModal, closeModal: () => void) {
  const { pdfDisplay: content } = useChatbotContextOnly().content.modal;

  async function shareOptions(): Promise<void> {
    try {
      if (system.isIOS) {
        await shareFromDocuments(saveName, base64PDF, closeModal);
        return;
      }
      const options = {
        description: content.downloadComplete,
        mime: MimeType.PDF,
        showNotification: true,
        title: saveName,
      };
      const isSaved = await androidDownloadBase64(base64PDF, 'pdf', EncodingType.BASE64, options);
      // Turns a result of false into an error, so that it shows the same alert as a download that
      // throws.
      if (!isSaved) throw new Error('The download was not saved');
    } catch (error) {
      consoleLog.warn('Unable to save, error occured!', error);
      showAlert(content.unableSaveTitle, content.unableSaveBody);
    }
  }

  return { content, shareOptions };
}
