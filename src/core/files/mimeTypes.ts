import { MimeType } from '../models';

// The first extension of a type is the one that its files are given.
const mimeTypes = new Map([
  ['csv', MimeType.CSV],
  ['doc', MimeType.DOC],
  ['docx', MimeType.DOCX],
  ['jpg', MimeType.JPEG],
  ['jpeg', MimeType.JPEG],
  ['pdf', MimeType.PDF],
  ['png', MimeType.PNG],
  ['tiff', MimeType.TIFF],
  ['txt', MimeType.TXT],
  ['xls', MimeType.XLS],
  ['xlsx', MimeType.XLSX],
  ['zip', MimeType.ZIP],
]);

export const OFFICE_AND_PDF_TYPES = [MimeType.PDF, MimeType.DOC, MimeType.DOCX, MimeType.XLS, MimeType.XLSX];

const ATTACHMENT_TYPES = new Set<unknown>([...OFFICE_AND_PDF_TYPES, MimeType.JPEG, MimeType.PNG, MimeType.TIFF]);

export function getMimeTypeFromExtension(extension: string): MimeType {
  return mimeTypes.get(extension.toLowerCase()) ?? MimeType.ANY;
}

/** The extension without its dot; the empty text for an unknown type. */
export function getExtensionFromMimeType(mime: string | undefined): string {
  const bareType = mime?.split(';')[0]?.trim().toLowerCase();
  return [...mimeTypes].find(([, type]) => type === bareType)?.[0] ?? '';
}

export function checkAttachmentFileType(type: string | undefined): boolean {
  return ATTACHMENT_TYPES.has(type);
}
