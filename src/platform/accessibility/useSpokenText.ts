import { createContext, use, useEffect, useEffectEvent } from 'react';

import { accessibility } from '.';

// Spoken at once, the text would be cut off by what the system says about a press or a new screen.
const ANNOUNCEMENT_DELAY_MS = 500;

/** Whether the screen around the caller is the one that the member is on. Those that it covers stay, and must be silent. */
export const IsInFrontContext = createContext<() => boolean>(() => true);

/** Lets a screen reader say what no text on the screen does, when it appears and whenever it changes. */
export function useSpokenText(text: string) {
  const isInFront = use(IsInFrontContext);
  const say = useEffectEvent(() => {
    if (isInFront()) accessibility.announce(text);
  });
  useEffect(() => {
    if (!text) return undefined;
    const timer = setTimeout(() => say(), ANNOUNCEMENT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [text]);
}
