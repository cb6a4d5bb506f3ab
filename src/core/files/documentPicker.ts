import { type PickedItem, pickers } from '@platform/pickers';

import { PermissionCategories } from '../device/permissions';
import { WrappingError } from '../errors/CustomError';
import { MimeType } from '../models';
import { safeFileName } from '../safety/fileName';
import { consoleLog } from '../utils/consoleLog';
import { getExtensionFromMimeType, OFFICE_AND_PDF_TYPES } from './mimeTypes';
import { extensionOf } from './paths';
import { DocumentUploadCategories, type PickedFile } from './PickedFile';

const PHOTO_QUALITY = 0.5;

/** What must be granted before the picker of a category opens. */
export const documentPermissionMap: Record<DocumentUploadCategories, PermissionCategories> = {
  [DocumentUploadCategories.CAMERA_AND_PHOTOS]: PermissionCategories.CAMERA,
  [DocumentUploadCategories.EXCEL_WORD_PDF]: PermissionCategories.FILES,
  [DocumentUploadCategories.EXCEL_WORD_PDF_IMAGE]: PermissionCategories.FILES,
  [DocumentUploadCategories.FILES]: PermissionCategories.FILES,
  [DocumentUploadCategories.PHOTO]: PermissionCategories.FILES,
};

class DocumentPickerError extends WrappingError {}

/** True when chosen documents could not be taken over. Closing the picker is no error: it gives an empty list. */
export function isDocumentPickerError(error: unknown): boolean {
  return error instanceof DocumentPickerError;
}

let lastFileId = 0;

/** Some back ends tell a file's type from its name alone. */
function toFileName({ name = 'unknown', type }: PickedItem): string {
  const extension = extensionOf(name) ? '' : getExtensionFromMimeType(type);
  return extension ? `${name}.${extension}` : name;
}

function toPickedFile(item: PickedItem): PickedFile {
  const { size, type, uri } = item;
  return { fileCopyUri: uri, id: ++lastFileId, name: toFileName(item), size, type };
}

async function pickDocuments(types: string[], multiple: boolean): Promise<PickedFile[]> {
  try {
    return (await pickers.pickDocuments({ multiple, types })).map(toPickedFile);
  } catch (error) {
    consoleLog.warn('Error in documentPicker:', error);
    throw new DocumentPickerError('DocumentPickerError', error);
  }
}

async function pickPhotos(open: () => Promise<PickedItem[]>): Promise<PickedFile[]> {
  try {
    return (await open()).map(({ name, size = 0, type, uri }) =>
      toPickedFile({
        name: name ? safeFileName(name) : '',
        size,
        type: /jpg/i.test(type ?? '') ? MimeType.JPEG : type,
        uri,
      }),
    );
  } catch (error) {
    consoleLog.warn('Error in documentPicker:', error);
    return [];
  }
}

/**
 * Lets the member choose files, once no window of ours is left: close yours first. Ask for the permission of
 * `documentPermissionMap` before that, and validate afterwards.
 */
export function documentPicker(
  category: DocumentUploadCategories,
  { pickMultiple = false }: { pickMultiple?: boolean } = {},
): Promise<PickedFile[]> {
  switch (category) {
    case DocumentUploadCategories.EXCEL_WORD_PDF:
      return pickDocuments(OFFICE_AND_PDF_TYPES, pickMultiple);
    case DocumentUploadCategories.EXCEL_WORD_PDF_IMAGE:
      return pickDocuments([...OFFICE_AND_PDF_TYPES, 'image/*'], pickMultiple);
    case DocumentUploadCategories.FILES:
      return pickDocuments([MimeType.ANY], pickMultiple);
    case DocumentUploadCategories.PHOTO:
      return pickPhotos(() => pickers.pickPhotos({ multiple: pickMultiple, quality: PHOTO_QUALITY }));
    case DocumentUploadCategories.CAMERA_AND_PHOTOS:
      return pickPhotos(() => pickers.takePhoto({ quality: PHOTO_QUALITY }));
  }
}
