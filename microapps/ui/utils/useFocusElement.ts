import { type RefObject, useCallback } from 'react';
import type { HostInstance } from 'react-native';

import { accessibility } from '@platform/accessibility';

/** What a reference to a text or a button offers. */
export interface Focusable {
  focus: () => void;
}

/** Moves the screen reader, and in a browser the keyboard, to an element. */
export function useFocusElement(element: RefObject<HostInstance | null>): () => void {
  return useCallback(() => accessibility.focus(element.current), [element]);
}
