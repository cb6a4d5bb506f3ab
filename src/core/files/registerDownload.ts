import { files } from '@platform/files';
import type { FinishedDownload } from '@platform/files/types';

let areKept = true;

/** A representative's phone keeps no document of the members they act for. */
export function keepDownloads(value: boolean): void {
  areKept = value;
}

/** Android only: puts a document that has been opened into the member's own downloads. */
export async function registerDownload(download: FinishedDownload): Promise<void> {
  if (areKept) await files.registerDownload(download);
}
