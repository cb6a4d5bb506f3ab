import { createContext } from 'react';

export interface AlertContextValue {
  /** An alert is spoken as one element unless it holds something to press. */
  setAccessibleChildren: (accessibleChildren: boolean) => void;
}

export const AlertContext = createContext<AlertContextValue>({ setAccessibleChildren: () => {} });
