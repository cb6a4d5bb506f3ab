import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { useAccessibility } from './useAccessibility';

/** For the last row of a list to which the member adds: a new row takes the focus, and so does what is left after a removal. */
export function useLastRow(count: number) {
  const { setAccessibilityFocus } = useAccessibility();
  const rowRef = useRef<HostInstance>(null);
  const lastCount = useRef(count);

  useEffect(() => {
    const hasChanged = count !== lastCount.current;
    lastCount.current = count;
    return hasChanged ? setAccessibilityFocus(rowRef).cancel : undefined;
  }, [count, setAccessibilityFocus]);

  return rowRef;
}
