import type { DownloadedFile } from '@models/lib/common';
import { useCallback } from 'react';

import { useFileOperations } from '../context/useMicroAppContext';
import { useDownloadFile } from './useDownloadFile';
import { writeAndPreviewFile } from './writeAndPreviewFile';

/**
 * Saves and opens a downloaded file. A file that can't be saved or opened is as good as none. A window that asks for one
 * gives `beforeOpen`, which closes it.
 */
export function useSaveFile() {
  const { content } = useDownloadFile();
  const fileOperations = useFileOperations();
  return useCallback(
    ({ file, name, type }: DownloadedFile, beforeOpen?: () => void) =>
      writeAndPreviewFile(fileOperations, {
        beforeOpen,
        content,
        contentType: type,
        fileBase64: file,
        fileNameWithExtension: name,
      }),
    [content, fileOperations],
  );
}
