import { useState } from 'react';

import { watchMember } from '../lifecycle';
import { EncodingType, MimeType } from '../models';
import { writeAndPreviewFile } from './download';
import { getExtensionFromMimeType } from './mimeTypes';

interface PdfRequest {
  fileName: string;
  /** Gives the PDF as base64. */
  load: () => Promise<string>;
  successMessage: string;
}

/**
 * Fetches a PDF, saves it and opens it, unless its member has left meanwhile. `download` tells whether all of that
 * worked, and never rejects.
 */
export function usePdfDownload(onError: (error: unknown) => void) {
  const [downloadingName, setDownloadingName] = useState<string>();

  async function download({ fileName, load, successMessage }: PdfRequest): Promise<boolean> {
    const hasMemberLeft = watchMember();
    setDownloadingName(fileName);
    try {
      const pdf = await load();
      if (hasMemberLeft()) return false;
      const extension = getExtensionFromMimeType(MimeType.PDF);
      await writeAndPreviewFile(fileName, extension, pdf, EncodingType.BASE64, successMessage);
      return true;
    } catch (error) {
      if (!hasMemberLeft()) onError(error);
      return false;
    } finally {
      setDownloadingName(undefined);
    }
  }

  return { download, downloadingName, isDownloading: downloadingName !== undefined };
}
