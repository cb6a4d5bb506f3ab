import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { useAccessibility } from './useAccessibility';

/**
 * A removed row takes the screen reader's place with it. This gives it back to the list, or to what is left without one.
 * A list that others shorten, too, tells whether it is the member who `hasRemoved` something.
 */
export function useFocusAfterRemoval(count: number, hasRemoved = true) {
  const { setAccessibilityFocus } = useAccessibility();
  const listRef = useRef<HostInstance>(null);
  const emptyRef = useRef<HostInstance>(null);
  const lastCount = useRef(count);

  useEffect(() => {
    const isLost = hasRemoved && count < lastCount.current;
    lastCount.current = count;
    return isLost ? setAccessibilityFocus(count > 0 ? listRef : emptyRef).cancel : undefined;
  }, [count, hasRemoved, setAccessibilityFocus]);

  return { emptyRef, listRef };
}
