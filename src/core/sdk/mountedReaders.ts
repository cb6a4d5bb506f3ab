import { startTransition } from 'react';

import type { Change } from '../lifecycle';

/** A component on screen that shows the answer to one call. */
export interface MountedReader {
  fn: object;
  /** Of the call's arguments. */
  key: string;
  reload: (change?: Change) => void;
  /** Whether it shows this failure. */
  hasFailedWith?: (error: unknown) => boolean;
}

const mounted = new Set<MountedReader>();

export function mountReader(reader: MountedReader): () => void {
  mounted.add(reader);
  return () => void mounted.delete(reader);
}

/** In a transition the old content stays until the new has come. */
export function reloadReaders(fn: object, { change, key }: { change?: Change; key?: string }): void {
  startTransition(() => {
    for (const reader of mounted) {
      if (reader.fn === fn && (key === undefined || reader.key === key)) reader.reload(change);
    }
  });
}

/** A reader that was taken above the boundary which shows its failure stays mounted, and so keeps the failure. */
export function retryReaders(error: unknown): void {
  for (const reader of mounted) {
    if (reader.hasFailedWith?.(error)) reader.reload();
  }
}
