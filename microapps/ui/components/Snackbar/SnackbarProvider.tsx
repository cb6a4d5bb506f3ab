import { type ReactNode, useCallback, useContext, useRef, useState } from 'react';

import { Snackbar } from './Snackbar';
import { noop, SnackbarContext, type SnackbarRequest } from './SnackbarContext';

/** Shows the snackbars of everything below it. Inside another provider it leaves that to the outer one. */
export function SnackbarProvider({ children }: { children?: ReactNode }) {
  const outer = useContext(SnackbarContext);
  const [entries, setEntries] = useState<(SnackbarRequest & { id: number })[]>([]);
  const count = useRef(0);

  const show = useCallback((request: SnackbarRequest) => {
    count.current += 1;
    const entry = { ...request, id: count.current };
    setEntries((current) => [...current, entry]);
  }, []);

  if (outer !== noop) return children;
  return (
    <SnackbarContext value={show}>
      {children}
      {entries.map(({ id, ...request }) => (
        <Snackbar
          {...request}
          key={id}
          onDismiss={() => setEntries((current) => current.filter((entry) => entry.id !== id))}
          visible
        />
      ))}
    </SnackbarContext>
  );
}
