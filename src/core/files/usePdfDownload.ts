import { useState } from 'react';

import { watchMember } from '../lifecycle';
import { EncodingType, MimeType } from '../models';
import { writeAndPreviewFile } from './download';
import { getExtensionFromMimeType } from './mimeTypes';

interface PdfRequest {
  /** Closes the window with the button: the document opens only once no window is left. Until then it shows the wait. */
  beforeOpen?: () => void;
  fileName: string;
  /** Gives the PDF, as base64 where it is text. */
  load: () => Promise<Blob | string>;
  successMessage: string;
}

/**
 * Fetches a PDF, saves it and opens it, unless its member has left meanwhile. `download` tells whether all of that
 * worked, and never rejects. `hasFailed` speaks of the last one asked for.
 */
export function usePdfDownload(onError?: (error: unknown) => void) {
  const [downloadingName, setDownloadingName] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  async function download({ beforeOpen, fileName, load, successMessage }: PdfRequest): Promise<boolean> {
    const hasMemberLeft = watchMember();
    setDownloadingName(fileName);
    setHasFailed(false);
    try {
      const pdf = await load();
      if (hasMemberLeft()) return false;
      const extension = getExtensionFromMimeType(MimeType.PDF);
      await writeAndPreviewFile(fileName, extension, pdf, EncodingType.BASE64, successMessage, beforeOpen);
      return true;
    } catch (error) {
      if (!hasMemberLeft()) {
        setHasFailed(true);
        onError?.(error);
      }
      return false;
    } finally {
      setDownloadingName(undefined);
    }
  }

  return {
    dismissError: () => setHasFailed(false),
    download,
    downloadingName,
    hasFailed,
    isDownloading: downloadingName !== undefined,
  };
}
