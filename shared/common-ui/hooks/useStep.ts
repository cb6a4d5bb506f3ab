import { useEffect, useEffectEvent } from 'react';

import { usePressGuard } from '@core/hooks/usePressGuard';

import { type ElementRef, useAccessibility } from './useAccessibility';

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
