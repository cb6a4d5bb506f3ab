import { useLayoutEffect, useReducer } from 'react';

let isRefusing = false;

/** Whether the errors that appear now stop the member from going on. Others come as they type or leave a field. */
export const isFormRefusing = () => isRefusing;

/**
 * A field's error, for a form that can be refused with the same errors again. Each of the `attempts` to send it takes the
 * error away and back before anyone sees it, so that it is heard and gets the focus like the first time.
 */
export function useErrorAnew(error: string | undefined, attempts: number): string | undefined {
  const [shownAttempts, showAgain] = useReducer((_shown: number, latest: number) => latest, attempts);
  useLayoutEffect(() => {
    isRefusing = true;
    queueMicrotask(() => {
      isRefusing = false;
    });
    showAgain(attempts);
  }, [attempts]);
  return shownAttempts === attempts ? error : undefined;
}
