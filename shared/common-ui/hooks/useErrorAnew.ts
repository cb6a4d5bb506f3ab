import { useLayoutEffect, useReducer } from 'react';

/**
 * A field's error, for a form that can be refused with the same errors again. Each of the `attempts` to send it takes the
 * error away and back before anyone sees it, so that it is heard and gets the focus like the first time.
 */
export function useErrorAnew(error: string | undefined, attempts: number): string | undefined {
  const [shownAttempts, showAgain] = useReducer((_shown: number, latest: number) => latest, attempts);
  useLayoutEffect(() => showAgain(attempts), [attempts]);
  return shownAttempts === attempts ? error : undefined;
}
