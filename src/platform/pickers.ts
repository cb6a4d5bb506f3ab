import { getDocumentAsync } from 'expo-document-picker';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  UIImagePickerPresentationStyle,
  type ImagePickerResult,
} from 'expo-image-picker';

import { fileSystem } from './files/fileSystem';
import { openSystemScreen } from './windows/systemScreen';

export interface PickedItem {
  /** A copy in the app's cache that stays readable after the picker has closed. */
  uri: string;
  name?: string;
  size?: number;
  type?: string;
}

const JPEG = /\.jpe?g$/i;

/** Android describes the original, of which `uri` is a smaller copy, and a JPEG also of a HEIC photo. */
function toItems({ assets }: ImagePickerResult): Promise<PickedItem[]> {
  return Promise.all(
    (assets ?? []).map(async ({ uri, fileName, mimeType }) => {
      const name = fileName ?? uri.split('/').pop();
      const item = { uri, name, size: await fileSystem.size(uri), type: mimeType };
      if (!JPEG.test(uri) || !name || JPEG.test(name)) return item;
      return { ...item, name: name.replace(/(\.\w+)?$/, '.jpeg'), type: 'image/jpeg' };
    }),
  );
}

/** Each gives an empty list when the member closes the picker. `quality` runs from 0 to 1. */
export const pickers = {
  async pickDocuments({ types, multiple = false }: { types: string[]; multiple?: boolean }): Promise<PickedItem[]> {
    const options = { type: types, multiple, copyToCacheDirectory: true, base64: false };
    const { assets } = await openSystemScreen(() => getDocumentAsync(options));
    return (assets ?? []).map(({ uri, name, size, mimeType }) => ({ uri, name, size, type: mimeType }));
  },
  async pickPhotos({ quality, multiple = false }: { quality: number; multiple?: boolean }): Promise<PickedItem[]> {
    const presentationStyle = UIImagePickerPresentationStyle.PAGE_SHEET;
    // An iPhone keeps its photos as HEIC, which the back ends refuse.
    const preferredAssetRepresentationMode = UIImagePickerPreferredAssetRepresentationMode.Compatible;
    const options = {
      quality,
      allowsMultipleSelection: multiple,
      preferredAssetRepresentationMode,
      presentationStyle,
    };
    return toItems(await openSystemScreen(() => launchImageLibraryAsync(options)));
  },
  takePhoto: async ({ quality }: { quality: number }): Promise<PickedItem[]> =>
    toItems(await openSystemScreen(() => launchCameraAsync({ quality }))),
};
