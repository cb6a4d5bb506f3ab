import { useState } from 'react';

import { EncodingType, MimeType } from '../models';
import { writeAndPreviewFile } from './download';
import { getExtensionFromMimeType } from './mimeTypes';

interface PdfRequest {
  fileName: string;
  /** Gives the PDF as base64. */
  load: () => Promise<string>;
  successMessage: string;
}

/** Fetches a PDF, saves it and opens it. `download` tells whether all of that worked, and never rejects. */
export function usePdfDownload(onError: (error: unknown) => void) {
  const [downloadingName, setDownloadingName] = useState<string>();

  async function download({ fileName, load, successMessage }: PdfRequest): Promise<boolean> {
    setDownloadingName(fileName);
    try {
      const extension = getExtensionFromMimeType(MimeType.PDF);
      await writeAndPreviewFile(fileName, extension, await load(), EncodingType.BASE64, successMessage);
      return true;
    } catch (error) {
      onError(error);
      return false;
    } finally {
      setDownloadingName(undefined);
    }
  }

  return { download, downloadingName, isDownloading: downloadingName !== undefined };
}
