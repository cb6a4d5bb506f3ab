import { fromBase64, toUtf8Bytes } from '@platform/crypto/encoding';

import { MimeType } from '../models';
import type { PickedFile } from './PickedFile';
import { getFileWithEncoding } from './readWrite';

const XLS_PASSWORD_MARK = Uint8Array.of(0x2f, 0x06);

function contains(bytes: Uint8Array, mark: Uint8Array): boolean {
  const [first] = mark;
  if (first === undefined) return true;
  for (let start = bytes.indexOf(first); start !== -1; start = bytes.indexOf(first, start + 1)) {
    if (mark.every((expected, offset) => bytes[start + offset] === expected)) return true;
  }
  return false;
}

/** Looks for the mark that encryption leaves: "/Encrypt" in a PDF's trailer, "Encryptor" in an Office file. */
export async function isPasswordProtectedFile({ fileCopyUri, type }: PickedFile): Promise<boolean> {
  if (!fileCopyUri) return false;
  const bytes = fromBase64(await getFileWithEncoding(fileCopyUri));
  return contains(bytes, type === MimeType.XLS ? XLS_PASSWORD_MARK : toUtf8Bytes('Encrypt'));
}
