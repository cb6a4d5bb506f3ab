import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent } from 'react-native';

import { hasNativeDriver } from '@platform/animations';

const DURATION_MS = 220;
/** How far, in units, a drag has to go to count. */
const DRAG_DISTANCE = 60;

interface SheetDrag {
  dismissable: boolean;
  onClose: () => void;
  /** How many heights the sheet can stand at. */
  snapCount: number;
  windowHeight: number;
}

/** Slides the sheet in, and lets a drag of its head change its height or close it. */
export function useSheetDrag({ dismissable, onClose, snapCount, windowHeight }: SheetDrag) {
  const [snapIndex, setSnapIndex] = useState(0);
  const [offset] = useState(() => new Animated.Value(windowHeight));
  const start = useRef(0);

  useEffect(() => {
    Animated.timing(offset, { duration: DURATION_MS, toValue: 0, useNativeDriver: hasNativeDriver }).start();
  }, [offset]);

  const settle = () =>
    Animated.timing(offset, { duration: DURATION_MS, toValue: 0, useNativeDriver: hasNativeDriver }).start();

  const release = (distance: number) => {
    if (distance > DRAG_DISTANCE && snapIndex === 0 && dismissable) {
      onClose();
      return;
    }
    if (distance > DRAG_DISTANCE) setSnapIndex(Math.max(0, snapIndex - 1));
    if (distance < -DRAG_DISTANCE) setSnapIndex(Math.min(snapCount - 1, snapIndex + 1));
    settle();
  };

  const dragHandlers = {
    onMoveShouldSetResponder: () => true,
    onResponderGrant({ nativeEvent }: GestureResponderEvent) {
      start.current = nativeEvent.pageY;
    },
    onResponderMove: ({ nativeEvent }: GestureResponderEvent) =>
      offset.setValue(Math.max(0, nativeEvent.pageY - start.current)),
    onResponderRelease: ({ nativeEvent }: GestureResponderEvent) => release(nativeEvent.pageY - start.current),
    onResponderTerminate: settle,
    onStartShouldSetResponder: () => true,
  };
  return { dragHandlers, offset, snapIndex };
}
