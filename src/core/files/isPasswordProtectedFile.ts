import { fromBase64, toUtf8Bytes } from '@platform/crypto/encoding';

import { MimeType } from '../models';
import type { PickedFile } from './PickedFile';
import { getFileWithEncoding } from './readWrite';

const XLS_RECORD = { PASSWORD: 0x2f, START: 0x809, WRITE_PROTECTION: 0x86 };
const WORKBOOK_KIND = 5;
/** The smallest unit of the container around a workbook. */
const SECTOR = 64;

function contains(bytes: Uint8Array, mark: Uint8Array): boolean {
  const [first] = mark;
  if (first === undefined) return true;
  for (let start = bytes.indexOf(first); start !== -1; start = bytes.indexOf(first, start + 1)) {
    if (mark.every((expected, offset) => bytes[start + offset] === expected)) return true;
  }
  return false;
}

/**
 * An old Excel workbook is a row of records: type, length and content. In an encrypted one, the record about its password
 * follows the first, or the one that asks not to write into it.
 */
function isEncryptedWorkbook(bytes: Uint8Array): boolean {
  const numberAt = (offset: number) => (bytes[offset] ?? 0) + (bytes[offset + 1] ?? 0) * 256;
  const nextOf = (record: number) => record + 4 + numberAt(record + 2);
  for (let start = 0; start < bytes.length; start += SECTOR) {
    // The first record names the version and the kind of what follows.
    if (numberAt(start) !== XLS_RECORD.START || numberAt(start + 6) !== WORKBOOK_KIND) continue;
    const second = nextOf(start);
    const record = numberAt(second) === XLS_RECORD.WRITE_PROTECTION ? nextOf(second) : second;
    return numberAt(record) === XLS_RECORD.PASSWORD;
  }
  return false;
}

/** Looks for the mark that encryption leaves: "/Encrypt" in a PDF's trailer, "Encryptor" in an Office file. */
export async function isPasswordProtectedFile({ fileCopyUri, type }: PickedFile): Promise<boolean> {
  if (!fileCopyUri) return false;
  const bytes = fromBase64(await getFileWithEncoding(fileCopyUri));
  return type === MimeType.XLS ? isEncryptedWorkbook(bytes) : contains(bytes, toUtf8Bytes('Encrypt'));
}
