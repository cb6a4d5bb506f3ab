import { useRef, useState } from 'react';
import type { AccessibilityActionEvent, GestureResponderEvent, KeyDownEvent, LayoutChangeEvent } from 'react-native';

import { clamp } from '@core/utils';
import { useHoldScroll } from '@platform/scrollHold';

export interface SliderOptions {
  disabled?: boolean;
  max: number;
  min?: number;
  onValueChange: (value: number) => void;
  step?: number;
  value: number;
}

/** How many steps a key or a screen reader's gesture moves the thumb. */
const MOVES: Partial<Record<string, number>> = {
  ArrowDown: -1,
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  decrement: -1,
  End: Infinity,
  Home: -Infinity,
  increment: 1,
};

export function useSlider(
  { disabled, max, min = 0, onValueChange, step = 1, value }: SliderOptions,
  /** The thumb's center stays this far from both ends. */
  inset: number,
) {
  const [width, setWidth] = useState(0);
  const holdScroll = useHoldScroll();
  const touch = useRef({ pageX: 0, start: 0 });
  const length = Math.max(1, width - 2 * inset);

  function setValue(next: number) {
    const steps = Math.round((clamp(next, min, max) - min) / step);
    const rounded = Number((min + steps * step).toPrecision(10));
    if (rounded !== value && !disabled) onValueChange(rounded);
  }

  const slideTo = (x: number) => setValue(min + ((x - inset) / length) * (max - min));

  return {
    left: ((value - min) / (max - min)) * length,
    handlers: {
      onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
        setValue(value + (MOVES[nativeEvent.actionName] ?? 0) * step),
      onKeyDown(event: KeyDownEvent) {
        const move = MOVES[event.nativeEvent.key];
        if (!move) return;
        event.preventDefault();
        setValue(value + move * step);
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
      onResponderGrant({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) {
        touch.current = { pageX, start: locationX };
        slideTo(locationX);
        holdScroll(true);
        // Keeps a scroll view of Android's from taking the touch over.
        return true;
      },
      // Measured from where the touch began, since it may leave the slider on its way.
      onResponderMove: ({ nativeEvent }: GestureResponderEvent) =>
        slideTo(touch.current.start + nativeEvent.pageX - touch.current.pageX),
      onResponderRelease: () => holdScroll(false),
      onResponderTerminate: () => holdScroll(false),
      onResponderTerminationRequest: () => false,
      onStartShouldSetResponder: () => !disabled,
    },
  };
}
