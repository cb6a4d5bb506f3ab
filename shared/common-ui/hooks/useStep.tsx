import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ElementRef, useAccessibility } from './useAccessibility';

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

/**
 * Lets each further step in the same place begin like a new screen: the focus goes to its title. Draw what it returns over
 * the step, to catch a second press, and give the step's buttons a key of their own. Without a step nothing begins.
 */
export function useStep(step: number | string | undefined, title: ElementRef) {
  const { setAccessibilityFocus } = useAccessibility();
  const pressGuard = usePressGuard(step);
  const isNew = pressGuard !== null;
  const focusTitle = useEffectEvent(() => setAccessibilityFocus(title));

  useEffect(() => (isNew ? focusTitle().cancel : undefined), [isNew, step]);

  return pressGuard;
}
