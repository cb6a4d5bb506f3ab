import { useEffect } from 'react';

import { accessibility } from '.';

// Spoken at once, the text would be cut off by what the system says about a press or a new screen.
const ANNOUNCEMENT_DELAY_MS = 500;

/** Lets a screen reader say what no text on the screen does, when it appears and whenever it changes. */
export function useSpokenText(text: string) {
  useEffect(() => {
    if (!text) return undefined;
    const timer = setTimeout(() => accessibility.announce(text), ANNOUNCEMENT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [text]);
}
