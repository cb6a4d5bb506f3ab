import type { Page } from '@playwright/test';

declare global {
  var __drawings: {
    /** Without a pause between them. */
    inARow: number;
    isPaused: () => boolean;
  };
}

/** Runs in the page, before the app: React tells its developer tools of every drawing, also in a release build. */
export function watchDrawings(): void {
  // A video tells its time less often, and an endless drawing comes back sooner even on a busy machine.
  const PAUSE_MS = 200;
  let drawnAt = -PAUSE_MS;
  const drawings = { inARow: 0, isPaused: () => performance.now() - drawnAt >= PAUSE_MS };
  const onCommitFiberRoot = () => {
    drawings.inARow = drawings.isPaused() ? 1 : drawings.inARow + 1;
    drawnAt = performance.now();
  };
  // What scrolls by itself is drawn along, and ends.
  addEventListener('scroll', () => void (drawings.inARow = 0), { capture: true, passive: true });
  Object.assign(globalThis, {
    __drawings: drawings,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { inject: () => 1, onCommitFiberRoot, supportsFiber: true },
  });
}

/**
 * A screen at rest that React still draws, over and over. The document does not change, but the phone works all the
 * while. It counts drawings, as time says nothing on a busy machine.
 */
export const findEndlessDrawing = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    const TOO_MANY = 30;
    __drawings.inARow = 0;
    do {
      // Another check may have kept the page from drawing.
      await new Promise((resolve) => setTimeout(resolve, 30));
      if (__drawings.isPaused()) return [];
    } while (__drawings.inARow < TOO_MANY);
    return ['never comes to rest: it is drawn over and over, though nothing changes'];
  });
