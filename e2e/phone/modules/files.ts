import { Buffer } from 'node:buffer';

import type { Windows } from '../windows';
import { withConstants } from './answers';

type Callback = (error: string | null, result?: unknown) => void;

const DIRECTORIES = ['CacheDir', 'DocumentDir', 'DownloadDir', 'LegacyDownloadDir'];

/** Files by their paths, and the documents that the system shows. */
export function filesModule(windows: Windows) {
  const files = new Map<string, Buffer>();
  const encodingOf = (name: string) => (name === 'base64' ? 'base64' : 'utf8');
  return withConstants(Object.fromEntries(DIRECTORIES.map((name) => [name, `/${name}`])), {
    actionViewIntent: () => windows.show('a document', true),
    cp(from: string, to: string, callback: Callback) {
      files.set(to, files.get(from) ?? Buffer.alloc(0));
      callback(null, true);
    },
    exists: (path: string, callback: (exists: boolean, isDirectory: boolean) => void) =>
      callback(files.has(path), false),
    ls: async (directory: string) =>
      [...files.keys()].flatMap((path) => (path.startsWith(`${directory}/`) ? [path.slice(directory.length + 1)] : [])),
    presentPreview: () => windows.show('a document', true),
    async readFile(path: string, encoding: string) {
      const bytes = files.get(path);
      if (!bytes) throw new Error(`No such file: ${path}`);
      return bytes.toString(encodingOf(encoding));
    },
    unlink(path: string, callback: Callback) {
      files.delete(path);
      callback(null);
    },
    async writeFile(path: string, encoding: string, data: string) {
      files.set(path, Buffer.from(data, encodingOf(encoding)));
      return data.length;
    },
  });
}
