import { element, showDialog } from '../browser/dialog';
import { readFile, storedFiles } from '../browser/fileStore';
import { fromBase64, randomId } from '../crypto';
import { recordCall } from '../recorder';
import { openSystemScreen } from '../windows/systemScreen';
import { blobToBase64 } from './blobToBase64';
import { fileNameOf, toPath } from './paths';
import type { FileSystem } from './types';

// Only types that cannot carry a script are shown, since a blob has the app's own origin.
const VIEWABLE_TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  txt: 'text/plain',
};
const DOWNLOAD_START_MS = 10_000;

const viewableType = (path: string) => VIEWABLE_TYPES[path.slice(path.lastIndexOf('.') + 1).toLowerCase()];

async function saveToComputer(path: string) {
  const href = URL.createObjectURL(new Blob([await readFile(path)], { type: 'application/octet-stream' }));
  element('a', { href, download: fileNameOf(path) }).click();
  setTimeout(() => URL.revokeObjectURL(href), DOWNLOAD_START_MS);
}

async function offer(path: string, view: { message?: string; content?: HTMLElement }) {
  const pressed = await showDialog({ title: fileNameOf(path), ...view, buttons: ['Save', 'Close'] });
  if (pressed === 0) await saveToComputer(path);
}

function view(path: string, file: Blob, mime: string | undefined): Promise<void> {
  const type = Object.values(VIEWABLE_TYPES).find((viewable) => viewable === mime) ?? viewableType(path);
  if (!type) return offer(path, { message: 'A phone would open this file in another app.' });

  const src = URL.createObjectURL(new Blob([file], { type }));
  const content = type.startsWith('image/')
    ? element('img', { src, alt: fileNameOf(path) })
    : element('iframe', { src: `${src}#toolbar=0&view=FitH`, title: fileNameOf(path) });
  content.style.cssText = 'flex:1;min-height:0;width:100%;border:0;object-fit:contain;background:#f1f3f4';
  return offer(path, { content }).finally(() => URL.revokeObjectURL(src));
}

export const fileSystem: FileSystem = {
  documentsDir: '/documents',
  cacheDir: '/cache',
  newDownloadsDir: () => `/downloads/${randomId()}`,
  removeDownloads: () => fileSystem.remove('/downloads'),
  async write(path, data, encoding) {
    const content = encoding === 'base64' ? new Uint8Array(fromBase64(data)) : data;
    storedFiles.set(toPath(path), new Blob([content], { type: viewableType(path) }));
  },
  async read(path, encoding) {
    const file = await readFile(path);
    return encoding === 'base64' ? blobToBase64(file) : file.text();
  },
  size: async (path) => (await readFile(path)).size,
  exists: async (path) => storedFiles.has(toPath(path)),
  copy: async (from, to) => void storedFiles.set(toPath(to), await readFile(from)),
  async remove(path) {
    for (const name of storedFiles.keys()) if (`${name}/`.startsWith(`${toPath(path)}/`)) storedFiles.delete(name);
  },
  list: async (directory) => [...storedFiles.keys()].filter((path) => path.startsWith(`${directory}/`)).map(fileNameOf),
  toUri(path) {
    const file = storedFiles.get(toPath(path));
    return file ? URL.createObjectURL(file) : path;
  },
  async registerDownload(download) {
    recordCall('files', 'registerDownload', download);
    await saveToComputer(download.path);
  },
  async open(path, mime) {
    recordCall('files', 'open', path, mime);
    const file = await readFile(path);
    // A phone answers as soon as the document is open.
    await openSystemScreen(async () => void view(path, file, mime), { isDocument: true });
  },
  async share(path, mime) {
    recordCall('files', 'share', path, mime);
    await readFile(path);
    await openSystemScreen(() => offer(path, { message: 'A phone would offer its apps for sharing this file.' }));
  },
};
