import type { Unsubscribe } from '../emitter';
import { register } from './register';

const PATIENCE_MS = 5000;

/** Reports a window that stays open beneath a screen of the system, so that every journey finds it. */
export function watchWait(): Unsubscribe {
  const timer = setTimeout(() => {
    const window = register.layers.find(({ kind }) => kind === 'window');
    if (!window) return;
    const name = window.label ?? 'one without a name';
    reportError(new Error(`A screen of the system can't open over a window of ours. Close it first: ${name}`));
  }, PATIENCE_MS);
  return () => clearTimeout(timer);
}
