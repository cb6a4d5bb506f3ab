import { useRef } from 'react';

/** In a browser the release of a swipe also counts as a press. Spread `swipeProps` on the `Swipeable`. */
export function useSwipeGuard() {
  const isSwiped = useRef(false);

  return {
    swipeProps: {
      onSwipeableClose: () => void (isSwiped.current = false),
      onSwipeableOpenStartDrag: () => void (isSwiped.current = true),
    },
    unlessSwiped: (onPress: () => void) => () => {
      if (!isSwiped.current) onPress();
    },
  };
}
