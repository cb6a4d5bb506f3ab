import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

import { accessibility } from '.';
import { register } from '../windows/register';

// A screen reader ignores a move to what is still being laid out.
const LAYOUT_MS = 250;

/** Moves the screen reader to what has just appeared, unless the function that this returns is called first. */
export function focusSoon(ref: RefObject<HostInstance | null | undefined>) {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    timer = setTimeout(() => {
      // A window that closes takes the focus along.
      if (register.layers.some(({ isLeaving }) => isLeaving)) wait();
      else if (ref.current) accessibility.focus(ref.current);
    }, LAYOUT_MS);
  }
  wait();
  return () => clearTimeout(timer);
}
