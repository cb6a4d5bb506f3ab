export { cleanupDocumentsDirectory } from './cleanup';
export * from './cropCameraImage';
export * from './documentPicker';
export * from './download';
export * from './isPasswordProtectedFile';
export {
  checkAttachmentFileType,
  getExtensionFromMimeType,
  getMimeTypeFromExtension,
  OFFICE_AND_PDF_TYPES,
} from './mimeTypes';
export { extensionOf } from './paths';
export * from './PickedFile';
export {
  getFileWithEncoding,
  readBlobAsBase64,
  readBlobAsDataUrl,
  removeFilteAtPath,
  writeFileToDocuments,
} from './readWrite';
export * from './usePdfDownload';
