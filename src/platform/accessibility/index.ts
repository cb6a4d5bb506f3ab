import { AccessibilityInfo } from 'react-native';

import type { Accessibility } from './types';

function watch(event: 'screenReaderChanged' | 'reduceMotionChanged', listener: (enabled: boolean) => void) {
  const subscription = AccessibilityInfo.addEventListener(event, listener);
  return () => subscription.remove();
}

export const accessibility: Accessibility = {
  focus(view) {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  // Without the queue an iPhone says only the last of several.
  announce: (message) => AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true }),
  isScreenReaderEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  onScreenReaderChange: (listener) => watch('screenReaderChanged', listener),
  isReduceMotionEnabled: () => AccessibilityInfo.isReduceMotionEnabled(),
  onReduceMotionChange: (listener) => watch('reduceMotionChanged', listener),
};
