/*
 * Gives micro apps the phone's document, photo and camera pickers. Every request runs through
 * pick, which asks for the permission, opens the platform's picker once it is granted, and brings
 * the result into the runtime's shape.
 */
import { type DocumentPicker, type ImagePicker, type PickedDocument, PickerPermissionError } from '@microapps/runtime';

import { PermissionCategories, requestAccessPermission } from '@core/device/permissions';
import { safeFileName } from '@core/safety';
import { type PickedItem, pickers } from '@platform/pickers';

const PHOTO_QUALITY = 0.5;

async function pick(category: PermissionCategories, open: () => Promise<PickedItem[]>): Promise<PickedDocument[]> {
  if (!(await requestAccessPermission(category))) throw new PickerPermissionError(`No access to ${category}`);
  // Name, size and type may be absent on a picked item, so a size of 0 can also mean that it is
  // not known.
  return (await open()).map(({ name = '', size = 0, type = '', uri }) => ({
    name: safeFileName(name),
    size,
    type,
    uri,
  }));
}

export const documentPicker: DocumentPicker = {
  pickDocuments: (options) => pick(PermissionCategories.FILES, () => pickers.pickDocuments(options)),
};

export const imagePicker: ImagePicker = {
  pickPhotos: ({ multiple }) =>
    pick(PermissionCategories.FILES, () => pickers.pickPhotos({ multiple, quality: PHOTO_QUALITY })),
  takePhoto: () => pick(PermissionCategories.CAMERA, () => pickers.takePhoto({ quality: PHOTO_QUALITY })),
};
