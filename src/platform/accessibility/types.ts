import type { HostInstance } from 'react-native';

import type { Unsubscribe } from '../emitter';

export interface Accessibility {
  /** Moves the screen reader to a view; pass a ref's `current`. */
  focus(view: HostInstance | null | undefined): void;
  announce(message: string): void;
  isScreenReaderEnabled(): Promise<boolean>;
  onScreenReaderChange(listener: (enabled: boolean) => void): Unsubscribe;
  isReduceMotionEnabled(): Promise<boolean>;
  onReduceMotionChange(listener: (enabled: boolean) => void): Unsubscribe;
}

export interface AnnouncementOptions {
  /** The first text is no news: the screen may have opened with it. */
  onlyChanges?: boolean;
  politeness?: 'assertive' | 'off' | 'polite';
}
