import { files } from '@platform/files';
import { system } from '@platform/system';

import { consoleLog } from '../utils/consoleLog';
import { extensionOf } from './paths';

/** Where the pickers, the camera, the cropping, the printing and the sharing leave their copies, in the cache. */
const COPIES = ['Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker', 'Print', 'expo-sharing-tmp'];

// True at first, for what an app left that was ended meanwhile.
let hasDownloaded = true;
const pathsInUse = new Set<string>();

/**
 * Keeps a document from the clean-up while `work` writes or opens it, and leaves it to the next one. Whatever is written
 * for the iOS preview goes through here.
 */
export async function whileInUse(path: string, work: () => Promise<void>): Promise<void> {
  pathsInUse.add(path);
  try {
    await work();
  } finally {
    pathsInUse.delete(path);
    hasDownloaded = true;
  }
}

async function removeDocument(path: string): Promise<void> {
  try {
    if (!pathsInUse.has(path)) await files.remove(path);
  } catch (error) {
    consoleLog.warn('Unable to remove file during cleanup:', path, error);
  }
}

/** Removes the documents that were written for the iOS preview. Cheap enough to call on every touch; never rejects. */
export async function cleanupDocumentsDirectory(): Promise<void> {
  if (!system.isIOS || !hasDownloaded) return;
  hasDownloaded = false;
  // The folder comes with the first document.
  const names = await files.list(files.documentsDir).catch(() => []);
  await Promise.all(names.map((name) => removeDocument(`${files.documentsDir}/${name}`)));
}

/** A PDF that was on screen when the system ended the app. */
async function removeShownPdfs(): Promise<void> {
  const names = await files.list(files.cacheDir).catch(() => []);
  const pdfs = names.filter((name) => extensionOf(name) === 'pdf');
  await Promise.all(pdfs.map((name) => removeDocument(`${files.cacheDir}/${name}`)));
}

/** An iPhone's picker leaves the document itself beside the copy that the app is given. */
async function removePickedDocuments(): Promise<void> {
  if (!system.isIOS) return;
  const folder = `${files.cacheDir}/../../tmp`;
  const names = await files.list(folder).catch(() => []);
  await Promise.all(names.filter((name) => name.endsWith('-Inbox')).map((name) => removeDocument(`${folder}/${name}`)));
}

/** A document, or a bill or card that was picked, must not outlive its member: not even in an app that was ended. */
export async function removeMemberFiles(): Promise<void> {
  // One that still waits to be opened belongs to somebody else by now.
  pathsInUse.clear();
  const folders = [
    ...COPIES.map((folder) => files.remove(`${files.cacheDir}/${folder}`)),
    // Android's viewers open the app's own copy. The member's is in the phone's downloads, and stays.
    files.removeDownloads(),
  ].map((removal) => removal.catch(() => undefined));
  await Promise.all([cleanupDocumentsDirectory(), removePickedDocuments(), removeShownPdfs(), ...folders]);
}
