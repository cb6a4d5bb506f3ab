export { assertPdf } from './assertPdf';
export { cleanupDocumentsDirectory, removeMemberFiles } from './cleanup';
export { cropCameraImage, type CropMargins } from './cropCameraImage';
export { documentPermissionMap, documentPicker, isDocumentPickerError } from './documentPicker';
export { androidDownloadBase64, writeAndPreviewFile } from './download';
export { isPasswordProtectedFile } from './isPasswordProtectedFile';
export {
  checkAttachmentFileType,
  getExtensionFromMimeType,
  getMimeTypeFromExtension,
  OFFICE_AND_PDF_TYPES,
} from './mimeTypes';
export { extensionOf } from './paths';
export { DocumentUploadCategories, FileCopyError, type PickedFile } from './PickedFile';
export {
  getFileWithEncoding,
  readBlobAsBase64,
  readBlobAsDataUrl,
  removeFilteAtPath,
  writeFileToDocuments,
} from './readWrite';
export { keepDownloads } from './registerDownload';
export { usePdfDownload } from './usePdfDownload';
