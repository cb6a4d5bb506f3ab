import { createContext, use } from 'react';

import type { RegisteredLink } from '../Text/TextContext';

interface AlertContextValue {
  registerChild: (child: RegisteredLink) => void;
  unregisterChild: (id: string) => void;
}

/** Inside an alert, which reads its links out as its actions. */
export const AlertContext = createContext<AlertContextValue | undefined>(undefined);

export const useAlertChildRegistration = () => use(AlertContext);
