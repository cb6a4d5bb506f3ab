import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

import { accessibility } from '.';

// A screen reader ignores a move to what is still being laid out.
const LAYOUT_MS = 250;

/** Moves the screen reader to what has just appeared, unless the function that this returns is called first. */
export function focusSoon(ref: RefObject<HostInstance | null | undefined>) {
  const timer = setTimeout(() => accessibility.focus(ref.current), LAYOUT_MS);
  return () => clearTimeout(timer);
}
