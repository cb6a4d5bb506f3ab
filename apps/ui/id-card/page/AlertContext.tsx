import { createRequiredContext } from '@microapps/runtime';
import { type ReactNode, useCallback, useMemo, useState } from 'react';

export interface PageAlert {
  id: string;
  content: string;
  dismissible?: boolean;
  isEnabled?: boolean;
  /** One of success goes by itself. */
  type: 'error' | 'info' | 'success';
}

interface AlertState {
  addAlert: (alert: PageAlert) => void;
  /** How many alerts have told what became of a press. One that comes again under the same id counts too. */
  answerCount: number;
  alerts: ReadonlyMap<string, PageAlert>;
  removeAlert: (id: string) => void;
}

const [AlertContext, useAlertContext] = createRequiredContext<AlertState>('AlertContext');
export { useAlertContext };

const SUCCESS_ALERT_DELAY_MS = 10_000;

/** The alerts of one screen, one for each id. */
export function AlertContextProvider({ children }: { children: ReactNode }) {
  const [alerts, setAlerts] = useState<ReadonlyMap<string, PageAlert>>(new Map());
  const [answerCount, setAnswerCount] = useState(0);

  const removeAlert = useCallback(
    (id: string) => setAlerts((current) => new Map([...current].filter(([key]) => key !== id))),
    [],
  );
  const addAlert = useCallback(
    (alert: PageAlert) => {
      setAlerts((current) => new Map(current).set(alert.id, alert));
      if (alert.type !== 'info') setAnswerCount((count) => count + 1);
      if (alert.type === 'success') setTimeout(() => removeAlert(alert.id), SUCCESS_ALERT_DELAY_MS);
    },
    [removeAlert],
  );
  const value = useMemo(
    () => ({ addAlert, alerts, answerCount, removeAlert }),
    [addAlert, alerts, answerCount, removeAlert],
  );
  return <AlertContext value={value}>{children}</AlertContext>;
}
