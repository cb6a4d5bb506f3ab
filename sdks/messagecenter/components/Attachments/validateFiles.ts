import { FileCopyError, OFFICE_AND_PDF_TYPES, type PickedFile } from '@core/files';

export interface DraftFile extends PickedFile {
  /** The document number that the upload answered. */
  fileIdentifier?: string;
  isPasswordProtected?: boolean;
  /** From 0 to 1. */
  progress?: number;
  /** Absent until the file has been uploaded or refused. */
  uploaded?: boolean;
}

interface Limits {
  singleFileUploadSizeLimit: number;
  totalUploadSizeLimit: number;
}

/** Why `file` cannot join the `listed` files, if there is a reason. */
export function validateFile(file: DraftFile, listed: DraftFile[], limits: Limits): FileCopyError | undefined {
  const total = [...listed, file].reduce((sum, { size = 0 }) => sum + size, 0);
  if ((file.size ?? 0) > limits.singleFileUploadSizeLimit) return FileCopyError.EXCEEDS_INDIVIDUAL_FILE_SIZE;
  if (total > limits.totalUploadSizeLimit) return FileCopyError.EXCEEDS_TOTAL_ATTACHMENT_SIZE;
  if (listed.some(({ name, size }) => name === file.name && size === file.size)) return FileCopyError.DUPLICATE;
  if (file.isPasswordProtected) return FileCopyError.PASSWORD_PROTECTED;
  if (!OFFICE_AND_PDF_TYPES.some((type) => type === file.type)) return FileCopyError.INVALID_FILE_TYPE;
  // An empty file would upload, and then fail every attempt to send the message.
  return file.size ? undefined : FileCopyError.GENERIC;
}
