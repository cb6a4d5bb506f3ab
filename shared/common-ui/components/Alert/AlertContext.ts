import { createContext, use, useEffect } from 'react';

export interface AlertContextValue {
  /** An alert is spoken as one element unless it holds something to press. */
  setAccessibleChildren: (accessibleChildren: boolean) => void;
}

export const AlertContext = createContext<AlertContextValue>({ setAccessibleChildren: () => {} });

/** Keeps a control within reach of a screen reader when an alert lies around it. */
export function useReachableInAlert(isControl = true) {
  const { setAccessibleChildren } = use(AlertContext);
  useEffect(() => {
    if (isControl) setAccessibleChildren(true);
  }, [isControl, setAccessibleChildren]);
}
