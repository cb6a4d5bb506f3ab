import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { useAccessibility } from '@ui';

/** A removed row takes the screen reader's place with it. This gives it back to the list, or to the message that is left. */
export function useFocusAfterRemoval(count: number) {
  const { setAccessibilityFocus } = useAccessibility();
  const actionItemRef = useRef<HostInstance>(null);
  const noActionItemsRef = useRef<HostInstance>(null);
  const lastCount = useRef(count);

  useEffect(() => {
    const hasShrunk = count < lastCount.current;
    lastCount.current = count;
    return hasShrunk ? setAccessibilityFocus(count > 0 ? actionItemRef : noActionItemsRef).cancel : undefined;
  }, [count, setAccessibilityFocus]);

  return { actionItemRef, noActionItemsRef };
}
