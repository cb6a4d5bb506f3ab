import { files } from '@platform/files';
import { system } from '@platform/system';

import { onMemberChange } from '../lifecycle';
import { MimeType } from '../models';
import { consoleLog } from '../utils/consoleLog';
import { getMimeTypeFromExtension } from './mimeTypes';
import { extensionOf } from './paths';

let hasDownloaded = false;
const pathsInUse = new Set<string>();

/** Keeps a downloaded document from the clean-up while `work` runs, and leaves it to the next one. */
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
  try {
    const names = await files.list(files.documentsDir);
    const documents = names.filter((name) => getMimeTypeFromExtension(extensionOf(name)) !== MimeType.ANY);
    await Promise.all(documents.map((name) => removeDocument(`${files.documentsDir}/${name}`)));
  } catch (error) {
    consoleLog.warn('Unable to list files in Documents directory for cleanup:', error);
  }
}

/** Pickers and the camera leave their copies in the cache, where a bill or a card must not outlive its member. */
export function removeWithMember(uri: string): void {
  const unregister = onMemberChange(() => {
    unregister();
    // The system empties the cache when it likes, so the copy may be gone already.
    return files.remove(uri).catch(() => undefined);
  });
}
