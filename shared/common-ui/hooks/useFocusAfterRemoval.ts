import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { useAccessibility } from './useAccessibility';

/** A removed row takes the screen reader's place with it. This gives it back to the list, or to what is left without one. */
export function useFocusAfterRemoval(count: number) {
  const { setAccessibilityFocus } = useAccessibility();
  const listRef = useRef<HostInstance>(null);
  const emptyRef = useRef<HostInstance>(null);
  const lastCount = useRef(count);

  useEffect(() => {
    const hasShrunk = count < lastCount.current;
    lastCount.current = count;
    return hasShrunk ? setAccessibilityFocus(count > 0 ? listRef : emptyRef).cancel : undefined;
  }, [count, setAccessibilityFocus]);

  return { emptyRef, listRef };
}
