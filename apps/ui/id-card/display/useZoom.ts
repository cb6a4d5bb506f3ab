import { useRef, useState } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent, NativeTouchEvent } from 'react-native';

import { clamp } from '@core/utils';
import { useHoldScroll } from '@platform/scrollHold';

import type { Offset } from './IdCardImage';

const MAX_SCALE = 4;
const CENTER: Offset = { x: 0, y: 0 };

// React Native has no type for it.
const OWN_TOUCHES: object = { touchAction: 'none' };
const SCROLLING_TOUCHES: object = { touchAction: 'pan-y' };

const within = (limit: number, offset: number) => clamp(offset, -limit, limit);

/** Between the first two fingers; none with fewer. */
function getSpread([first, second]: readonly NativeTouchEvent[]): number | undefined {
  return first && second && Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY);
}

/** Enlarges a drawing by pinch or to a given scale, and moves it under one finger without losing it from sight. */
export function useZoom() {
  const [scale, setScale] = useState(1);
  const [panOffset, setPanOffset] = useState(CENTER);
  const holdScroll = useHoldScroll();
  const size = useRef({ height: 0, width: 0 });
  const last = useRef<{ page: Offset; spread?: number }>({ page: CENTER });

  const moveTo = ({ x, y }: Offset, atScale: number) => {
    const { height, width } = size.current;
    // The offset is laid on before the scale, so it counts in the drawing's own measure.
    const share = (atScale - 1) / (2 * atScale);
    setPanOffset({ x: within(width * share, x), y: within(height * share, y) });
  };
  const zoomTo = (wanted: number) => {
    const next = clamp(wanted, 1, MAX_SCALE);
    setScale(next);
    moveTo(panOffset, next);
  };

  const remember = ({ nativeEvent: { pageX, pageY, touches } }: GestureResponderEvent) => {
    last.current = { page: { x: pageX, y: pageY }, spread: getSpread(touches) };
  };
  const follow = (event: GestureResponderEvent) => {
    const { pageX, pageY, touches } = event.nativeEvent;
    const { page, spread: lastSpread } = last.current;
    const spread = getSpread(touches);
    if (spread && lastSpread) zoomTo((scale * spread) / lastSpread);
    else if (!spread && !lastSpread) {
      moveTo({ x: panOffset.x + (pageX - page.x) / scale, y: panOffset.y + (pageY - page.y) / scale }, scale);
    }
    remember(event);
  };

  // At its own size nothing can move, and a finger scrolls the page beneath.
  const isOurs = ({ nativeEvent }: GestureResponderEvent) => scale > 1 || nativeEvent.touches.length > 1;

  return {
    gestures: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        size.current = nativeEvent.layout;
      },
      onMoveShouldSetResponder: isOurs,
      onResponderGrant(event: GestureResponderEvent) {
        remember(event);
        holdScroll(true);
        // Keeps a scroll view of Android's from taking the touch over.
        return true;
      },
      onResponderMove: follow,
      onResponderRelease: () => holdScroll(false),
      onResponderTerminate: () => holdScroll(false),
      onResponderTerminationRequest: () => false,
      onStartShouldSetResponder: isOurs,
    },
    maxScale: MAX_SCALE,
    panOffset,
    scale,
    /** Of the touches in a browser, which would take them for itself. */
    touchStyle: scale > 1 ? OWN_TOUCHES : SCROLLING_TOUCHES,
    zoomTo,
  };
}
