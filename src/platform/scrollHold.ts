import { createContext, use, useEffect, useState } from 'react';

import { system } from './system';

export const ScrollHoldContext = createContext((_isHeld: boolean): void => undefined);

/** For what follows a finger: holds the scroll view around it, which iOS would move along whoever has the touch. */
export function useHoldScroll() {
  const holdScroll = use(ScrollHoldContext);
  // What disappears beneath the finger never hears that it was lifted.
  useEffect(() => () => holdScroll(false), [holdScroll]);
  return holdScroll;
}

/** For a scroll view: what goes into the context around it, and what it takes as props. */
export function useScrollHold() {
  const [isHeld, setHeld] = useState(false);
  return { holdProps: isHeld && system.isIOS && { scrollEnabled: false }, setHeld };
}
