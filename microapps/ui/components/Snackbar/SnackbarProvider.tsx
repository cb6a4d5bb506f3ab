/*
 * Keeps the list of open snackbars, hands a show function to everything below, and passes the list
 * on to the layers that draw it. Each snackbar has its own timer, so several can be open at once.
 * The timer and the snackbar's own dismiss run the same function, which works once per id.
 */
import { type ReactNode, use, useCallback, useEffect, useMemo, useRef, useState } from 'react';

import {
  noop,
  type ShownSnackbar,
  SnackbarContext,
  SnackbarLayersContext,
  type SnackbarRequest,
} from './SnackbarContext';
import { SnackbarLayer } from './SnackbarLayer';

const DURATION_MS = 4000;

/** Keeps the snackbars of everything below it. Inside another provider it leaves that to the outer one. */
export function SnackbarProvider({ children }: { children?: ReactNode }) {
  const outer = use(SnackbarContext);
  const [snackbars, setSnackbars] = useState<readonly ShownSnackbar[]>([]);
  const [windows, setWindows] = useState<readonly string[]>([]);
  const count = useRef(0);
  const timers = useRef(new Map<number, ReturnType<typeof setTimeout>>());

  const show = useCallback(({ durationMs = DURATION_MS, ...request }: SnackbarRequest) => {
    count.current += 1;
    const id = count.current;
    // Read at the time of the request, so a ref that changes or empties later does not alter who
    // gets the focus.
    const opener = request.restoreFocusRef?.current;
    const dismiss = () => {
      // The timer's entry marks the snackbar as still open. A second dismiss finds none and stops,
      // so the focus is not moved twice.
      if (!timers.current.delete(id)) return;
      clearTimeout(timer);
      setSnackbars((current) => current.filter((snackbar) => snackbar.id !== id));
      opener?.focus();
    };
    const timer = setTimeout(dismiss, durationMs);
    timers.current.set(id, timer);
    setSnackbars((current) => [...current, { ...request, dismiss, id }]);
  }, []);

  useEffect(() => {
    const running = timers.current;
    return () => running.forEach((timer) => clearTimeout(timer));
  }, []);

  const layers = useMemo(() => ({ setWindows, snackbars, windows }), [snackbars, windows]);
  // Checked after the hooks, which have to run in the same order on each render.
  if (outer !== noop) return children;
  return (
    <SnackbarContext value={show}>
      <SnackbarLayersContext value={layers}>
        {children}
        <SnackbarLayer />
      </SnackbarLayersContext>
    </SnackbarContext>
  );
}
