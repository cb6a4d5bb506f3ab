import { createContext, useState } from 'react';

import { system } from './system';

/** For what follows a finger: holds the scroll view around it, which iOS would move along whoever has the touch. */
export const ScrollHoldContext = createContext((_isHeld: boolean): void => undefined);

/** For a scroll view: what goes into the context around it, and what it takes as props. */
export function useScrollHold() {
  const [isHeld, setHeld] = useState(false);
  return { holdProps: isHeld && system.isIOS && { scrollEnabled: false }, setHeld };
}
