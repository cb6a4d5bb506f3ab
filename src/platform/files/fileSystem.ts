import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import { randomId } from '../crypto';
import { tidyBase64 } from '../crypto/tidyBase64';
import { system } from '../system';
import { openSystemScreen } from '../windows/systemScreen';
import { fileNameOf, toFileUri, toPath } from './paths';
import type { FileSystem } from './types';

const SCOPED_STORAGE_API_LEVEL = 29;
const hasScopedStorage = Platform.OS === 'android' && Platform.Version >= SCOPED_STORAGE_API_LEVEL;

const { fs } = BlobUtil;

export const fileSystem: FileSystem = {
  // The app's own records lie beside it.
  documentsDir: `${fs.dirs.DocumentDir}/opened`,
  cacheDir: fs.dirs.CacheDir,
  newDownloadsDir: () => `${hasScopedStorage ? fs.dirs.DownloadDir : fs.dirs.LegacyDownloadDir}/${randomId()}`,
  async removeDownloads() {
    if (hasScopedStorage) await fs.unlink(fs.dirs.DownloadDir);
  },
  async write(path, data, encoding) {
    await fs.writeFile(toPath(path), encoding === 'base64' ? tidyBase64(data) : data, encoding);
  },
  read: (path, encoding) => fs.readFile(toPath(path), encoding),
  size: async (path) => (await fs.stat(toPath(path))).size,
  exists: (path) => fs.exists(toPath(path)),
  async copy(from, to) {
    await fs.cp(toPath(from), toPath(to));
  },
  remove: (path) => fs.unlink(toPath(path)),
  list: (directory) => fs.ls(toPath(directory)),
  toUri: toFileUri,
  async registerDownload(download) {
    const path = toPath(download.path);
    if (hasScopedStorage) {
      // The public folder can be reached only through the media store.
      const file = { name: fileNameOf(path), parentFolder: '', mimeType: download.mime };
      await BlobUtil.MediaCollection.copyToMediaStore(file, 'Download', path);
    } else {
      await fs.scanFile([{ path, mime: download.mime }]);
    }
    await BlobUtil.android.addCompleteDownload({ ...download, path });
  },
  async open(path, mime = '*/*') {
    async function show() {
      // The document may have been removed with its member while it waited for a window to go.
      if (system.isIOS && !(await fs.exists(toPath(path)))) throw new Error('The document is gone');
      await (system.isIOS
        ? BlobUtil.ios.openDocument(toPath(path))
        : BlobUtil.android.actionViewIntent(toPath(path), mime));
    }
    await openSystemScreen(show, { isDocument: true });
  },
  share: (path, mimeType) => openSystemScreen(() => shareAsync(toFileUri(path), { mimeType })),
};
