import { useRef, useState } from 'react';

/** Runs `action` one at a time. A second press can arrive before its button is drawn as busy, and is dropped. */
export function useSingleFlight<A extends unknown[]>(action: (...args: A) => Promise<unknown>) {
  const [isRunning, setIsRunning] = useState(false);
  const inFlight = useRef(false);

  async function run(...args: A): Promise<void> {
    if (inFlight.current) return;
    inFlight.current = true;
    setIsRunning(true);
    try {
      await action(...args);
    } finally {
      inFlight.current = false;
      setIsRunning(false);
    }
  }

  return [run, isRunning] as const;
}
