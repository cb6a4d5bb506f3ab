// For a start that never shows a screen.
const LONGEST_WAIT_MS = 5000;

let waiting: (() => void)[] | undefined = [];

function release(): void {
  const work = waiting ?? [];
  waiting = undefined;
  for (const start of work) start();
}

/** Puts off what nobody sees until the member sees the first screen. */
export function afterFirstPaint(start: () => void): void {
  if (!waiting) return start();
  if (waiting.length === 0) setTimeout(release, LONGEST_WAIT_MS);
  waiting.push(start);
}

/** What has just been drawn is painted a moment later. */
export function afterPaint(start: () => void): void {
  requestAnimationFrame(() => setTimeout(start));
}

/** Called once the first screen has been drawn. */
export const announceFirstScreen = (): void => afterPaint(release);
