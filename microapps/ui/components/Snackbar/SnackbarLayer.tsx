import { use, useEffect, useId } from 'react';

import { Snackbar } from './Snackbar';
import { SnackbarLayersContext } from './SnackbarContext';

/** Draws the snackbars in whatever is on top: a window that is open above the screens, or the screens. */
export function SnackbarLayer({ isWindow = false }: { isWindow?: boolean }) {
  const { setWindows, snackbars, windows } = use(SnackbarLayersContext);
  const id = useId();
  useEffect(() => {
    if (!isWindow) return undefined;
    setWindows((current) => [...current, id]);
    return () => setWindows((current) => current.filter((entry) => entry !== id));
  }, [id, isWindow, setWindows]);

  if (windows.at(-1) !== (isWindow ? id : undefined)) return null;
  return snackbars.map((snackbar) => <Snackbar key={snackbar.id} {...snackbar} />);
}
