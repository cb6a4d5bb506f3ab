export enum DocumentUploadCategories {
  CAMERA_AND_PHOTOS = 'CAMERA_AND_PHOTOS',
  EXCEL_WORD_PDF = 'EXCEL_WORD_PDF',
  EXCEL_WORD_PDF_IMAGE = 'EXCEL_WORD_PDF_IMAGE',
  FILES = 'FILES',
  PHOTO = 'PHOTO',
}

/** Why a feature refuses a chosen file. */
export enum FileCopyError {
  DUPLICATE = 'DUPLICATE',
  EXCEEDS_INDIVIDUAL_FILE_SIZE = 'EXCEEDS_INDIVIDUAL_FILE_SIZE',
  EXCEEDS_TOTAL_ATTACHMENT_SIZE = 'EXCEEDS_TOTAL_ATTACHMENT_SIZE',
  GENERIC = 'GENERIC',
  INVALID_FILE_TYPE = 'INVALID_FILE_TYPE',
  PASSWORD_PROTECTED = 'PASSWORD_PROTECTED',
}

export interface PickedFile {
  /** Tells two choices of the same file apart. */
  id: number;
  name: string;
  /** A readable copy on the device. */
  fileCopyUri?: string;
  copyError?: FileCopyError;
  /** In bytes. */
  size?: number;
  /** The MIME type. */
  type?: string;
}
