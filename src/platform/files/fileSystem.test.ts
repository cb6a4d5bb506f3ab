import type * as Module from './fileSystem';

jest.mock('expo-sharing', () => ({}));
jest.mock('react-native-blob-util', () => ({ fs: { dirs: { DownloadDir: '/own', LegacyDownloadDir: '/public' } } }));

test.each([
  [28, '/public'],
  [29, '/own'],
])('at API level %d no download takes the place of another of its name in %s', (Version, folder) => {
  jest.resetModules();
  jest.doMock('react-native', () => ({ Platform: { OS: 'android', Version } }));
  const { fileSystem } = jest.requireActual<typeof Module>('./fileSystem');
  const folders = [fileSystem.newDownloadsDir(), fileSystem.newDownloadsDir()];
  expect(folders).toEqual(folders.map(() => expect.stringMatching(`^${folder}/[\\w-]+$`)));
  expect(new Set(folders).size).toBe(2);
});
