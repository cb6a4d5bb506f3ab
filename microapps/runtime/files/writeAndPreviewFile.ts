import { assertPdf } from '@core/files';
import { getExtensionFromMimeType, getMimeTypeFromExtension } from '@core/files/mimeTypes';
import { formatLabel } from '@core/format';
import { safeFileName } from '@core/safety';
import { consoleLog } from '@core/utils';
import { system } from '@platform/system';

import type { FileOperations, PermissionOperations } from '../context/handlers';
import type { DownloadContent } from './downloadContent';

export interface DownloadOptions {
  /** Closes the window that asked for the file: it opens only once no window is left. */
  beforeOpen?: () => void;
  content: DownloadContent;
  contentType: string;
  fileBase64: string;
  fileNameWithExtension: string;
}

async function maySave({ checkStoragePermission, requestStoragePermission }: PermissionOperations): Promise<boolean> {
  return (await checkStoragePermission()) || requestStoragePermission();
}

/** The name comes from the back end, and must not lead out of the folder. */
function toSafeName(name: string, contentType: string): { extension: string; name: string } {
  const safeName = safeFileName(name);
  const extension = /.\.(\w+)$/.exec(safeName)?.[1] ?? getExtensionFromMimeType(contentType);
  return { extension, name: safeName.endsWith(`.${extension}`) ? safeName : `${safeName}.${extension}` };
}

async function saveAndOpen(operations: FileOperations, options: DownloadOptions): Promise<void> {
  const { fileSystem, permissions } = operations;
  const { beforeOpen, content, contentType, fileBase64, fileNameWithExtension } = options;
  const { extension, name } = toSafeName(fileNameWithExtension, contentType);
  if (extension.toLowerCase() === 'pdf') assertPdf(fileBase64);
  if (!(await maySave(permissions))) throw new Error(content.storagePermissionDenied);

  const path = `${system.isAndroid ? fileSystem.getDownloadDir() : fileSystem.getDocumentDir()}/${name}`;
  await fileSystem.writeFile(path, fileBase64, 'base64');
  if (!(await fileSystem.exists(path))) throw new Error('Error saving file - file not found after write');
  beforeOpen?.();
  if (!system.isAndroid) return fileSystem.openDocument(path);

  const mime = getMimeTypeFromExtension(extension);
  const description = formatLabel(content.saved, { name });
  await fileSystem.addCompleteDownload({ description, mime, path, showNotification: true, title: name });
  return fileSystem.actionViewIntent(path, mime);
}

/** Saves a document on the device and opens it. Rejects with a message for the member. */
export async function writeAndPreviewFile(operations: FileOperations, options: DownloadOptions): Promise<void> {
  try {
    await saveAndOpen(operations, options);
  } catch (cause) {
    consoleLog.error('Error in writeAndPreviewFile:', cause);
    const reason = cause instanceof Error ? cause.message : String(cause);
    throw new Error(`${options.content.downloadFailed}: ${reason}`, { cause });
  }
}
