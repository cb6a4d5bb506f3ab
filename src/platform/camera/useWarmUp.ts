import { useState } from 'react';

const MAX_WAIT_MS = 3000;

/** A camera needs a moment for its first picture, and the shutter can be pressed before then. */
export function useWarmUp() {
  const [warmUp] = useState(() => Promise.withResolvers<void>());

  return {
    onReady: () => warmUp.resolve(),
    /** Also ends for a camera that never starts. */
    untilReady(): Promise<void> {
      const timer = setTimeout(warmUp.resolve, MAX_WAIT_MS);
      return warmUp.promise.finally(() => clearTimeout(timer));
    },
  };
}
