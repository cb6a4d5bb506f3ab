/*
 * Holds shared limits and two lookups by `FileType`, one to the MIME type and one to the file
 * extension. A new file type needs an entry in both.
 */
import { FileMimeType, FileType } from './files';

export const MAX_NAME_LENGTH = 255;
/** Of the tenant manager's lists. */
export const DEFAULT_PAGE_LIMIT = 50;

export const FILE_TYPE_MIME_TYPES = {
  [FileType.CSV]: FileMimeType.CSV,
  [FileType.EXCEL]: FileMimeType.EXCEL,
  [FileType.JPEG]: FileMimeType.JPEG,
  [FileType.PDF]: FileMimeType.PDF,
  [FileType.PNG]: FileMimeType.PNG,
} as const;

/**
 * Without the dot, and not always the type's own value: 'excel' gives 'xlsx'.
 */
export const FILE_TYPE_EXTENSIONS = {
  [FileType.CSV]: 'csv',
  [FileType.EXCEL]: 'xlsx',
  [FileType.JPEG]: 'jpeg',
  [FileType.PDF]: 'pdf',
  [FileType.PNG]: 'png',
} as const;
