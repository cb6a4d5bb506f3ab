import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** So long a press still means the button that was there before. */
const SECOND_PRESS_MS = 400;

/** Draw what it returns over what has taken the place of something else: a second press still means that. */
export function usePressGuard(step: number | string | undefined) {
  const [current, setCurrent] = useState({ isNew: false, step });
  if (current.step !== step) setCurrent({ isNew: step !== undefined, step });

  useEffect(() => {
    if (!current.isNew) return;
    const timer = setTimeout(() => setCurrent({ ...current, isNew: false }), SECOND_PRESS_MS);
    return () => clearTimeout(timer);
  }, [current]);

  return current.isNew ? <View aria-hidden collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}

/** For a window and its backdrop: a second press on what has opened it must neither close nor answer it. */
export function useOpeningGuard(visible: boolean) {
  // A window that is open from the start has just opened, too.
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen !== visible) setIsOpen(visible);
  return usePressGuard(isOpen ? 'open' : undefined);
}
