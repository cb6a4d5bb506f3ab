import { getDocumentAsync } from 'expo-document-picker';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPresentationStyle,
  type ImagePickerResult,
} from 'expo-image-picker';

export interface PickedItem {
  /** A copy in the app's cache that stays readable after the picker has closed. */
  uri: string;
  name?: string;
  size?: number;
  type?: string;
}

function toItems({ assets }: ImagePickerResult): PickedItem[] {
  return (assets ?? []).map(({ uri, fileName, fileSize, mimeType }) => ({
    uri,
    name: fileName ?? uri.split('/').pop(),
    size: fileSize,
    type: mimeType,
  }));
}

/** Each gives an empty list when the member closes the picker. `quality` runs from 0 to 1. */
export const pickers = {
  async pickDocuments({ types, multiple = false }: { types: string[]; multiple?: boolean }): Promise<PickedItem[]> {
    const { assets } = await getDocumentAsync({ type: types, multiple, copyToCacheDirectory: true, base64: false });
    return (assets ?? []).map(({ uri, name, size, mimeType }) => ({ uri, name, size, type: mimeType }));
  },
  async pickPhotos({ quality, multiple = false }: { quality: number; multiple?: boolean }): Promise<PickedItem[]> {
    const presentationStyle = UIImagePickerPresentationStyle.PAGE_SHEET;
    return toItems(await launchImageLibraryAsync({ quality, allowsMultipleSelection: multiple, presentationStyle }));
  },
  takePhoto: async ({ quality }: { quality: number }): Promise<PickedItem[]> =>
    toItems(await launchCameraAsync({ quality })),
};
