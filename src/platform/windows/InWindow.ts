import { createContext } from 'react';

/** Whether the caller stands in a window of ours. */
export const InWindow = createContext(false);
