import { appState } from '.';

/** Settles once the app is no longer in the background, or `signal` is aborted. */
export function whenInFront(signal?: AbortSignal): Promise<void> {
  if (appState.current() !== 'background') return Promise.resolve();
  return new Promise((resolve) => {
    const finish = () => {
      unsubscribe();
      signal?.removeEventListener('abort', finish);
      resolve();
    };
    const unsubscribe = appState.onChange((activity) => {
      if (activity !== 'background') finish();
    });
    signal?.addEventListener('abort', finish);
  });
}
