import { AccessibilityInfo, type HostInstance } from 'react-native';

import { system } from '../system';
import type { Accessibility } from './types';

function findText(view: HostInstance): HostInstance | undefined {
  if (view.tagName.endsWith('Paragraph')) return view;
  for (const child of view.children as Iterable<HostInstance>) {
    const text = findText(child);
    if (text) return text;
  }
  return undefined;
}

function watch(event: 'screenReaderChanged' | 'reduceMotionChanged', listener: (enabled: boolean) => void) {
  const subscription = AccessibilityInfo.addEventListener(event, listener);
  return () => subscription.remove();
}

export const accessibility: Accessibility = {
  focus(view) {
    if (!view) return;
    // Android's reader ignores a view that only holds others, and then stays with the first text in it.
    const text = system.isAndroid ? findText(view) : undefined;
    if (text && text !== view) AccessibilityInfo.sendAccessibilityEvent(text, 'focus');
    AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  // Without the queue an iPhone says only the last of several.
  announce: (message) => AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true }),
  isScreenReaderEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  onScreenReaderChange: (listener) => watch('screenReaderChanged', listener),
  isReduceMotionEnabled: () => AccessibilityInfo.isReduceMotionEnabled(),
  onReduceMotionChange: (listener) => watch('reduceMotionChanged', listener),
};
