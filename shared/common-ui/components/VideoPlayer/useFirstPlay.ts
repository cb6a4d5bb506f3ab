import { useRef } from 'react';

/** An `onPlaybackRateChange` that calls `onFirstPlay` once, however often the member pauses and resumes. */
export function useFirstPlay(onFirstPlay: () => void) {
  const hasPlayed = useRef(false);

  return ({ playbackRate }: { playbackRate: number }) => {
    if (hasPlayed.current || playbackRate !== 1) return;
    hasPlayed.current = true;
    onFirstPlay();
  };
}
