/*
 * Shows the text of the latest DebugEvent.TOAST as a band that goes away after DURATION or at a
 * press.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { DebugEvent } from '@core/events';
import { useEventBus } from '@core/hooks';
import { Text, Touchable } from '@ui';

/**
 * In milliseconds.
 */
const DURATION = 2000;

/** Diagnostic messages, for a developer's build only. */
export function DebugToast({ style }: { style: StyleProp<ViewStyle> }): ReactNode {
  const [message, setMessage] = useState<string>();
  useEventBus(DebugEvent.TOAST, setMessage);
  // A new text clears the old timer and gets its full time. The same text again is no change of
  // state, so the first timer runs on. Clearing an undefined timer does nothing.
  useEffect(() => {
    const timer = message ? setTimeout(() => setMessage(undefined), DURATION) : undefined;
    return () => clearTimeout(timer);
  }, [message]);

  if (!message) return null;
  return (
    <Touchable onPress={() => setMessage(undefined)} style={[styles.band, style]}>
      <Text caption numberOfLines={2}>
        {message}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: {
    backgroundColor: '#ffffffaa',
    left: 0,
    paddingHorizontal: 20,
    paddingVertical: 5,
    position: 'absolute',
    right: 0,
  },
});
