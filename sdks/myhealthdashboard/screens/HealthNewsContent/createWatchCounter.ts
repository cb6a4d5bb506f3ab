/** In seconds: a longer step between two reports is a jump. */
const JUMP = 3;
/** The share of a video that counts as having watched it. */
const ENOUGH = 0.6;

/** Counts how much of a video the member has really watched, in seconds. */
export function createWatchCounter() {
  let duration = 0;
  let position = 0;
  let skipped = 0;

  return {
    getPosition: () => position,
    hasWatched: () => duration > 0 && position / duration >= ENOUGH && skipped / duration < ENOUGH,
    load(seconds: number) {
      duration = seconds;
    },
    progress(currentTime: number) {
      const step = currentTime - position;
      if (Math.abs(step) > JUMP) skipped = Math.max(0, skipped + step);
      position = currentTime;
    },
  };
}
