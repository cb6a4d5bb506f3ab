import type { Unsubscribe } from '../emitter';
import { register } from './register';

// A window that closes first gives the focus back to where it was opened.
const FOCUS_RETURN_MS = 250;

const isUncovered = () => register.layers.every(({ kind }) => kind !== 'window');

/** Calls back at once, or as soon as no window of ours can take the focus from the app any more. */
export function whenUncovered(callback: () => void): Unsubscribe {
  if (isUncovered()) {
    callback();
    return () => undefined;
  }
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopWaiting = register.when(isUncovered, () => {
    timer = setTimeout(callback, FOCUS_RETURN_MS);
  });
  return () => {
    stopWaiting();
    clearTimeout(timer);
  };
}
