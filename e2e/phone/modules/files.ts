/*
 * Keeps files in memory as a map from path to bytes, behind the callbacks and promises that the
 * app's file library expects. Writing first passes `findRefusal`, which holds the differences
 * between the systems. Viewing a document only opens a window and reads no file.
 */
import { Buffer } from 'node:buffer';

import type { Permissions } from '../permissions';
import type { System } from '../system';
import type { Windows } from '../windows';
import { withConstants } from './answers';

type Callback = (error: string | null, result?: unknown) => void;

const DIRECTORIES = ['CacheDir', 'DocumentDir', 'DownloadDir', 'LegacyDownloadDir'];

/**
 * The Android version up to which the public folder takes files, given the permission.
 */
const LAST_WITH_OPEN_DOWNLOADS = 28;
/** An iPhone takes no other: neither with line breaks nor without its padding. */
const STRICT_BASE64 = /^([A-Za-z\d+/]{4})*([A-Za-z\d+/]{2}==|[A-Za-z\d+/]{3}=)?$/;

/** Where the picker has copied the member's photo to. */
export const PHOTO_PATH = '/CacheDir/ImagePicker/photo.jpeg';

/** Files by their paths, and the documents that the system shows. */
export function filesModule({ device, os }: System, windows: Windows, permissions: Permissions) {
  const files = new Map<string, Buffer>();
  // Zero bytes, as many as the copy has, at the path that the image picker hands to the app.
  if (device.photo) files.set(PHOTO_PATH, Buffer.alloc(device.photo.copy));

  // iOS checks only the form of base64 data. Android checks only the public folder: version 29
  // refuses it whatever was granted, and version 28 asks for the 'files' permission.
  function findRefusal(path: string, encoding: string, data: string): string | undefined {
    if (os === 'ios') return encoding === 'base64' && !STRICT_BASE64.test(data) ? 'not valid base64' : undefined;
    const isPublic = path.startsWith('/LegacyDownloadDir');
    if (isPublic && device.androidVersion > LAST_WITH_OPEN_DOWNLOADS) return 'the folder is closed';
    return isPublic && !permissions.check('files').granted ? 'permission denied' : undefined;
  }

  const encodingOf = (name: string) => (name === 'base64' ? 'base64' : 'utf8');
  return withConstants(Object.fromEntries(DIRECTORIES.map((name) => [name, `/${name}`])), {
    actionViewIntent: () => windows.show('a document', true),
    cp(from: string, to: string, callback: Callback) {
      // Both paths then share one Buffer, which works because `writeFile` replaces a Buffer and
      // never changes it in place.
      files.set(to, files.get(from) ?? Buffer.alloc(0));
      callback(null, true);
    },
    exists: (path: string, callback: (exists: boolean, isDirectory: boolean) => void) =>
      callback(files.has(path), false),
    // Lists everything below the directory, deeper files with their subfolder: `/CacheDir` gives
    // `ImagePicker/photo.jpeg`. An unknown directory gives an empty list.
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
    stat(path: string, callback: Callback) {
      const bytes = files.get(path);
      callback(bytes ? null : `No such file: ${path}`, bytes && { path, size: String(bytes.length) });
    },
    async writeFile(path: string, encoding: string, data: string) {
      // Checked before storing, so a refused write leaves an earlier file as it was.
      const refusal = findRefusal(path, encoding, data);
      if (refusal) throw new Error(`${path}: ${refusal}`);
      files.set(path, Buffer.from(data, encodingOf(encoding)));
      // Counts the characters given, not the bytes stored: four of base64 can be three bytes.
      return data.length;
    },
  });
}
