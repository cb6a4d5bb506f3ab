import { type Ref, type RefObject, useCallback, useImperativeHandle, useRef } from 'react';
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

/** The reference for a component's element, which the component's own `ref` then focuses. */
export function useFocusable(ref: Ref<Focusable> | undefined): RefObject<HostInstance | null> {
  const element = useRef<HostInstance>(null);
  const focus = useFocusElement(element);
  useImperativeHandle(ref, () => ({ focus }), [focus]);
  return element;
}
