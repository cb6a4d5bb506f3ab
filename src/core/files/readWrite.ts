import { blobToBase64, type FileEncoding, files } from '@platform/files';

import { EncodingType, MimeType } from '../models';
import { whileInUse } from './cleanup';
import { cleanPathData } from './paths';

export function toFileEncoding(encoding: EncodingType): FileEncoding {
  return encoding === EncodingType.BASE64 ? 'base64' : 'utf8';
}

export function getFileWithEncoding(uri: string, encoding: EncodingType = EncodingType.BASE64): Promise<string> {
  return files.read(uri, toFileEncoding(encoding));
}

/** Gives the path of the new file. */
export async function writeFileToDocuments(
  name: string,
  extension: string,
  data: string,
  encoding: EncodingType,
): Promise<string> {
  const { path } = cleanPathData(name, extension, files.documentsDir);
  await whileInUse(path, () => files.write(path, data, toFileEncoding(encoding)));
  return path;
}

export function removeFilteAtPath(path: string): Promise<void> {
  return files.remove(path);
}

export function readBlobAsBase64(blob: Blob): Promise<string> {
  return blobToBase64(blob);
}

/** A blob without a type is taken for a PDF. */
export async function readBlobAsDataUrl(blob: Blob): Promise<string> {
  return `data:${blob.type || MimeType.PDF};base64,${await blobToBase64(blob)}`;
}
