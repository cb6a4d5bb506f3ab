import { useEffect, useEffectEvent, useState } from 'react';

import { PressGuard } from './PressGuard';
import { type ElementRef, useAccessibility } from './useAccessibility';

/**
 * Lets each further step in the same place begin like a new screen: the focus goes to its title. Draw what it returns over
 * the step, to catch a second press, and give the step's buttons a key of their own. Without a step nothing begins.
 */
export function useStep(step: number | string | undefined, title: ElementRef) {
  const { setAccessibilityFocus } = useAccessibility();
  const [current, setCurrent] = useState({ isNew: false, step });
  if (current.step !== step) setCurrent({ isNew: step !== undefined, step });
  const focusTitle = useEffectEvent(() => setAccessibilityFocus(title));

  useEffect(() => (current.isNew ? focusTitle().cancel : undefined), [current]);

  return current.isNew ? <PressGuard key={step} /> : null;
}
