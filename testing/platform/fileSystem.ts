/*
 * Acts as a file system on a map from path to bytes, without touching a disk. Folders exist only
 * as the beginnings of file paths, so none has to be created before a write. Reading, sizing or
 * copying a file that isn't there rejects.
 */
import { fileNameOf, toFileUri, toPath } from '@platform/files/paths';
import type { FileSystem } from '@platform/files/types';
import { recordCall } from '@platform/recorder';

import { fakeDevice } from './device';

/**
 * Only grows, so each call gets its own folder: `/downloads/1`, then `/downloads/2`.
 */
let downloads = 0;

function bytesAt(path: string): Uint8Array {
  const bytes = fakeDevice.files.get(toPath(path));
  if (!bytes) throw new Error(`No such file: ${path}`);
  return bytes;
}

/** Files lie in `fakeDevice.files` by path; what leaves the app shows in `vendorCalls('files', method)`. */
export const fileSystem: FileSystem = {
  documentsDir: '/documents/opened',
  cacheDir: '/cache',
  newDownloadsDir: () => `/downloads/${++downloads}`,
  removeDownloads: () => fileSystem.remove('/downloads'),
  write: async (path, data, encoding) => void fakeDevice.files.set(toPath(path), Buffer.from(data, encoding)),
  read: async (path, encoding) => Buffer.from(bytesAt(path)).toString(encoding),
  size: async (path) => bytesAt(path).length,
  exists: async (path) => fakeDevice.files.has(toPath(path)),
  copy: async (from, to) => void fakeDevice.files.set(toPath(to), bytesAt(from)),
  async remove(path) {
    for (const name of fakeDevice.files.keys()) {
      // The added slashes match the path itself and what lies below it: removing `/cache/a` takes
      // `/cache/a/b.pdf` but leaves `/cache/ab.pdf`.
      if (`${name}/`.startsWith(`${toPath(path)}/`)) fakeDevice.files.delete(name);
    }
  },
  list: async (directory) =>
    [...fakeDevice.files.keys()].filter((path) => path.startsWith(`${directory}/`)).map(fileNameOf),
  toUri: toFileUri,
  registerDownload: async (download) => recordCall('files', 'registerDownload', download),
  open: async (path, mime) => recordCall('files', 'open', path, mime),
  share: async (path, mime) => recordCall('files', 'share', path, mime),
};
