import { createContext } from 'react';

/** Whether the caller stands in a window of ours. */
export const InWindow = createContext(false);

/** Whether the screen of the caller lies beneath another one, from where an iPhone presents no window. */
export const InCoveredScreen = createContext(false);
