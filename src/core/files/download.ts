import { files } from '@platform/files';
import { permissions } from '@platform/permissions';
import { system } from '@platform/system';

import { CommonModalEvent, eventBus, showErrorModal } from '../events';
import { watchMember } from '../lifecycle';
import type { EncodingType } from '../models';
import { consoleLog } from '../utils/consoleLog';
import { assertPdf } from './assertPdf';
import { whileInUse } from './cleanup';
import { getMimeTypeFromExtension } from './mimeTypes';
import { cleanPathData, extensionOf } from './paths';
import { readBlobAsBase64, toFileEncoding } from './readWrite';
import { registerDownload } from './registerDownload';

function warnOfDownload(error: unknown): void {
  consoleLog.warn('Error encountered trying to download android file!', error);
}

/** Up to Android 9 the downloads are a folder that all apps share. Whoever has refused it for good is not asked again. */
async function enterDownloads(): Promise<void> {
  const status = await permissions.request('files');
  if (status === 'granted') return;
  if (status === 'blocked') eventBus.emit(CommonModalEvent.SHOW, { preset: 'noStorage' });
  throw new Error('The member keeps the app out of the downloads');
}

async function write(path: string, data: string | Blob, encoding: EncodingType): Promise<void> {
  const [content, fileEncoding] =
    typeof data === 'string' ? [data, toFileEncoding(encoding)] : [await readBlobAsBase64(data), 'base64' as const];
  if (fileEncoding === 'base64' && extensionOf(path) === 'pdf') assertPdf(content);
  if (system.isAndroid) await enterDownloads();
  await files.write(path, content, fileEncoding);
}

/**
 * Saves a document and opens it: on Android in the downloads and an outside viewer, with `description` as the text of
 * the notification; on iOS in the preview, which is not waited for. It opens only once no window of ours is left:
 * `beforeOpen` is the time to close the one that asked for it.
 */
export async function writeAndPreviewFile(
  name: string,
  extension: string,
  data: string | Blob,
  encoding: EncodingType,
  description: string,
  beforeOpen?: () => void,
): Promise<void> {
  const { path, ...file } = cleanPathData(name, extension, system.isIOS ? files.documentsDir : files.newDownloadsDir());
  await whileInUse(path, () => write(path, data, encoding));
  beforeOpen?.();

  if (system.isIOS) {
    const hasMemberLeft = watchMember();
    whileInUse(path, () => files.open(path)).catch((error: unknown) => {
      consoleLog.warn('Unable to preview a document:', error);
      if (!hasMemberLeft()) showErrorModal();
    });
    return;
  }
  const mime = getMimeTypeFromExtension(file.extension);
  registerDownload({ description, mime, path, showNotification: true, title: file.name }).catch(warnOfDownload);
  await files.open(path, mime);
}

export interface AndroidDownloadOptions {
  description: string;
  mime: string;
  showNotification: boolean;
  title: string;
}

/** Saves a document into the Android downloads, and tells whether that worked. */
export async function androidDownloadBase64(
  data: string,
  extension: string,
  encoding: EncodingType,
  options: AndroidDownloadOptions,
): Promise<boolean> {
  try {
    if (!system.isAndroid) throw new Error('Tried to save using android methods while on iOS!');
    const { path } = cleanPathData(options.title, extension, files.newDownloadsDir());
    await write(path, data, encoding);
    await registerDownload({ ...options, path });
    return true;
  } catch (error) {
    warnOfDownload(error);
    return false;
  }
}
