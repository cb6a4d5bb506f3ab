/** Where the drawer comes to rest, as offsets of its scroll view. At 0 it is lowest. */
export interface DrawerPositions {
  fullyOpenScroll: number;
  initialMapHeight: number;
}

/** Older than this, a movement says nothing about the release. In seconds. */
const MEMORY = 1;

interface ScrollSample {
  time: number;
  y: number;
}

/** In points per second, positive while the drawer is pulled up. */
export function getVelocity(now: ScrollSample, before: ScrollSample): number {
  'worklet';
  const seconds = (now.time - before.time) / 1000;
  return seconds < MEMORY ? (now.y - before.y) / seconds : 0;
}

/** Where a drawer that is let go of at `y` moves to. Nothing while the open list is being read. */
export function getRestingOffset(
  y: number,
  velocity: number,
  { fullyOpenScroll, initialMapHeight }: DrawerPositions,
): number | undefined {
  'worklet';
  if (y >= fullyOpenScroll) return undefined;
  if (velocity > 0) return y < initialMapHeight ? initialMapHeight : fullyOpenScroll;
  if (velocity < 0) return y > initialMapHeight ? initialMapHeight : 0;
  return y > initialMapHeight ? fullyOpenScroll : 0;
}
