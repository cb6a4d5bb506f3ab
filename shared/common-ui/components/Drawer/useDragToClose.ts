/*
 * Turns a downward drag into an animated offset and a request to close. The caller attaches the
 * handlers to the draggable part and moves the sheet by `offset`.
 */
import { useMemo, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

import { hasNativeDriver } from '@platform/animations';

const CLOSE_DISTANCE = 90;
const CLOSE_VELOCITY = 0.8;

export function useDragToClose(onRequestClose: (() => void) | undefined) {
  const [offset] = useState(() => new Animated.Value(0));

  const { panHandlers } = useMemo(() => {
    // The caller may refuse to close, so the sheet always springs back.
    const springBack = () =>
      Animated.spring(offset, { bounciness: 0, toValue: 0, useNativeDriver: hasNativeDriver }).start();
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      // An upward drag has a negative `dy`, which is held at 0, so the sheet cannot rise above its
      // resting place.
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
      // Either limit is enough, and both are exclusive: a slow drag of 91 closes, a flick of 20 at
      // speed 0.9 does too, but 90 at 0.8 does not.
      onPanResponderRelease: (_, { dy, vy }) => {
        if (dy > CLOSE_DISTANCE || vy > CLOSE_VELOCITY) onRequestClose?.();
        springBack();
      },
      onPanResponderTerminate: springBack,
    });
  }, [offset, onRequestClose]);

  return { dragHandlers: panHandlers, offset };
}
