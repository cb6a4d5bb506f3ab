import { appState } from '@platform/appState';
import { whenInFront } from '@platform/appState/whenInFront';

import { onMemberChange } from '../lifecycle';
import { delay } from '../utils/timing';

interface PollOptions {
  /** Milliseconds from an answer to the next question. */
  interval: number;
  signal?: AbortSignal;
}

/**
 * Asks again and again until there is an answer other than `undefined`, and gives that. One question is open at a time,
 * and none is put while the app is in the background. It gives nothing once `signal` is aborted or the member is let
 * go, and rejects as soon as `ask` does.
 */
export async function poll<T>(
  ask: () => Promise<T | undefined>,
  { interval, signal }: PollOptions,
): Promise<T | undefined> {
  const ending = new AbortController();
  const end = () => ending.abort();
  const forget = onMemberChange(end);
  signal?.addEventListener('abort', end);
  if (signal?.aborted) end();

  try {
    if (appState.current() === 'background') await whenInFront(ending.signal);
    while (!ending.signal.aborted) {
      const answer = await ask();
      if (ending.signal.aborted) break;
      if (answer !== undefined) return answer;
      await delay(interval, ending.signal);
      await whenInFront(ending.signal);
    }
    return undefined;
  } finally {
    forget();
    signal?.removeEventListener('abort', end);
  }
}
