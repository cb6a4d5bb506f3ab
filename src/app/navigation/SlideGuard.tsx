import { type ReactNode, useEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { RouteEvent, routeEmitter } from '@core/events';

const SLIDE_MS = 400;
/** Within a finger's breadth it is the same place. */
const FINGER = 44;

/**
 * A screen takes touches while it still slides in. This catches the second of two presses, which would hit what has just
 * come under the finger. A screen reader presses without touching.
 */
export function SlideGuard({ children }: { children: ReactNode }) {
  const openedAt = useRef(-Infinity);
  const lastTouch = useRef({ pageX: 0, pageY: 0 });
  useEffect(() => routeEmitter.on(RouteEvent.ROUTE_CHANGE, () => void (openedAt.current = Date.now())).remove, []);

  function isSecondPress({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean {
    const distance = Math.hypot(pageX - lastTouch.current.pageX, pageY - lastTouch.current.pageY);
    lastTouch.current = { pageX, pageY };
    // The phone's clock may have been set back since.
    return distance < FINGER && Math.abs(Date.now() - openedAt.current) < SLIDE_MS;
  }

  return (
    <View collapsable={false} onStartShouldSetResponderCapture={isSecondPress} style={styles.container}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
