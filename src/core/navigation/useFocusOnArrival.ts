import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { accessibility } from '@platform/accessibility';
import { whenUncovered } from '@platform/windows';

/**
 * Where a screen reader lands whenever the screen comes into view. The app's headers have it; a screen without one gives the
 * ref to its title. If that comes late, `isThere` tells when.
 */
export function useFocusOnArrival(isThere = true) {
  const start = useRef<HostInstance>(null);
  useFocusEffect(
    useCallback(
      // A link in a window leads to the screen while that one still closes.
      () => (isThere ? whenUncovered(() => accessibility.focus(start.current)) : undefined),
      [isThere],
    ),
  );
  return start;
}
