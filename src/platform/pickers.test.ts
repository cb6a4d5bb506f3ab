import { launchImageLibraryAsync } from 'expo-image-picker';

const { pickers } = jest.requireActual<typeof import('./pickers')>('./pickers');

jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  UIImagePickerPresentationStyle: {},
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('expo-document-picker', () => ({}));

test.each([
  ['20261227_1.heic', 'image/heic', 'copy.jpeg', '20261227_1.jpeg', 'image/jpeg'],
  ['IMG_1.JPG', 'image/jpeg', 'copy.jpeg', 'IMG_1.JPG', 'image/jpeg'],
  ['bill.png', 'image/png', 'copy.png', 'bill.png', 'image/png'],
  [null, 'image/jpeg', 'copy.jpeg', 'copy.jpeg', 'image/jpeg'],
])('the photo %s (%s), copied to %s, is named %s', async (fileName, mimeType, copy, name, type) => {
  const asset = { fileName, height: 1, mimeType, uri: `file:///cache/ImagePicker/${copy}`, width: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ assets: [asset], canceled: false });
  expect(await pickers.pickPhotos({ quality: 0.5 })).toEqual([expect.objectContaining({ name, type })]);
});
