import { createContext } from 'react';

export interface NetInfo {
  /** `null` while not yet known. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

/** Apart from the rest of the components' context, so that a change redraws only what reads it. */
export const NetInfoContext = createContext<NetInfo | undefined>(undefined);
