/*
 * Turns positions on a track, and single steps, into values that fit the range. A touch is placed
 * on the track when it begins, and later moves add the distance travelled. The value itself
 * belongs to the owner: each change goes out through `onValueChange` and comes back as `value`.
 * The track must have been laid out before a touch can give a value.
 */
import { useRef, useState } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';

import { clamp } from '@core/utils';
import { useHoldScroll } from '@platform/scrollHold';

export interface SliderOptions {
  disabled?: boolean;
  max?: number;
  min?: number;
  onSlidingComplete?: (value: number) => void;
  onSlidingStart?: (value: number) => void;
  onValueChange: (value: number) => void;
  orientation?: 'horizontal' | 'vertical';
  step?: number;
  value: number;
}

/** Steps of 0.1 or 0.01 add up to more decimals than they have. */
function cutDecimals(value: number, ...parts: number[]): number {
  const decimals = parts.map((part) => String(part).split('.')[1]?.length ?? 0);
  // Three steps of 0.1 make 0.30000000000000004, which is cut to 0.3. The part with the most
  // decimals decides.
  return Number(value.toFixed(Math.max(...decimals)));
}

/** What a touch, a key or a screen reader does to a slider. */
export function useSlider({
  disabled = false,
  max = 100,
  min = 0,
  onSlidingComplete,
  onSlidingStart,
  onValueChange,
  orientation = 'horizontal',
  step = 1,
  value,
}: SliderOptions) {
  const [isSliding, setIsSliding] = useState(false);
  const holdScroll = useHoldScroll();
  // Refs, because the handlers need these numbers but drawing doesn't, so a change needs no
  // render.
  const size = useRef({ height: 0, width: 0 });
  /** Where on the track, and where in the window, the touch began. */
  const start = useRef({ onTrack: 0, onPage: 0 });
  const isVertical = orientation === 'vertical';

  const roundToStep = (raw: number) => {
    // Steps are counted from `min`, and `max` can be reached even off the grid. From 0 to 10 in
    // steps of 4, a raw 9 gives 8, while 10 rounds up to 12 and is held at 10.
    const steps = Math.round((clamp(raw, min, max) - min) / step);
    return cutDecimals(Math.min(max, min + steps * step), min, max, step);
  };

  const slideTo = (offset: number) => {
    const { height, width } = size.current;
    const length = isVertical ? height : width;
    // Before the first layout there is no length to divide by. Undefined tells the caller that no
    // value was set.
    if (length === 0) return undefined;
    // Vertical offsets count from the top, so they are flipped: 40 on a track of 160 is 120 from
    // the bottom, or 75 of 100.
    const touched = roundToStep(min + ((isVertical ? length - offset : offset) / length) * (max - min));
    onValueChange(touched);
    return touched;
  };

  const end = () => {
    setIsSliding(false);
    holdScroll(false);
    // Reports the owner's value as of the latest render. It also runs when the touch is taken
    // away, so scrolling is always released.
    onSlidingComplete?.(value);
  };

  return {
    handleLayout({ nativeEvent }: LayoutChangeEvent) {
      size.current = nativeEvent.layout;
    },
    isSliding,
    percentage: ((value - min) / (max - min)) * 100,
    responderHandlers: {
      onMoveShouldSetResponder: () => !disabled,
      onResponderGrant({ nativeEvent }: GestureResponderEvent) {
        const { locationX, locationY, pageX, pageY } = nativeEvent;
        start.current = isVertical ? { onPage: pageY, onTrack: locationY } : { onPage: pageX, onTrack: locationX };
        setIsSliding(true);
        holdScroll(true);
        // `onValueChange` is called before `onSlidingStart`, and both get the same value.
        const touched = slideTo(start.current.onTrack);
        if (touched !== undefined) onSlidingStart?.(touched);
        // Keeps a scroll view of Android's from taking the touch over.
        return true;
      },
      onResponderMove({ nativeEvent }: GestureResponderEvent) {
        // A touch that began at 30 on the track and has moved 20 across the window is now at 50.
        const moved = (isVertical ? nativeEvent.pageY : nativeEvent.pageX) - start.current.onPage;
        slideTo(start.current.onTrack + moved);
      },
      onResponderRelease: end,
      onResponderTerminate: end,
      // Refuses to hand the touch over to another view in the middle of a slide.
      onResponderTerminationRequest: () => false,
      onStartShouldSetResponder: () => !disabled,
    },
    /** What the arrow keys and a screen reader ask for: "increment" or "decrement". */
    step(actionName: string) {
      const signs: Partial<Record<string, number>> = { decrement: -1, increment: 1 };
      const next = roundToStep(value + (signs[actionName] ?? 0) * step);
      // At either end the clamped value equals the current one, so nothing is reported.
      if (!disabled && next !== value) onValueChange(next);
    },
  };
}
