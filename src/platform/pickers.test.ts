/*
 * Checks how a picked photo is named and measured when the picker's description differs from the
 * copy it made.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';

import { fakeDevice } from '@testing/platform/device';

const { pickers } = jest.requireActual<typeof import('./pickers')>('./pickers');

jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  UIImagePickerPresentationStyle: {},
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('expo-document-picker', () => ({}));

// A HEIC photo copied as a JPEG gets the ending .jpeg, a name that already ends in .JPG stays as
// it is, and a missing name falls back to that of the copy.
test.each([
  ['20261227_1.heic', 'image/heic', 'copy.jpeg', '20261227_1.jpeg', 'image/jpeg'],
  ['IMG_1.JPG', 'image/jpeg', 'copy.jpeg', 'IMG_1.JPG', 'image/jpeg'],
  ['bill.png', 'image/png', 'copy.png', 'bill.png', 'image/png'],
  [null, 'image/jpeg', 'copy.jpeg', 'copy.jpeg', 'image/jpeg'],
])('the photo %s (%s), copied to %s, is named %s', async (fileName, mimeType, copy, name, type) => {
  const uri = `file:///cache/ImagePicker/${copy}`;
  // The picker claims 11,000,000 bytes while the copy holds 3, so the expected size of 3 shows
  // that it was read from the file.
  const asset = { fileName, fileSize: 11_000_000, height: 1, mimeType, uri, width: 1 };
  fakeDevice.files.set(`/cache/ImagePicker/${copy}`, new Uint8Array(3));
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ assets: [asset], canceled: false });
  expect(await pickers.pickPhotos({ quality: 0.5 })).toEqual([{ name, size: 3, type, uri }]);
});
