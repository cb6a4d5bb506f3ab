import { useEffect, useEffectEvent, useState } from 'react';

interface Outcome<T> {
  attempt: object;
  data?: T;
  error?: unknown;
}

/**
 * Looks `input` up while there is one, and again when it changes in identity. An answer is given only for the input
 * that asked for it, so a failed or overtaken look-up never leaves an earlier one on show.
 */
export function useLookup<TInput, T>(input: TInput | undefined, load: (input: TInput) => Promise<T>) {
  const [attempt, setAttempt] = useState({ input });
  if (attempt.input !== input) setAttempt({ input });
  const [outcome, setOutcome] = useState<Outcome<T>>();
  const lookUp = useEffectEvent(load);

  useEffect(() => {
    if (attempt.input === undefined) return undefined;
    let isCurrent = true;
    lookUp(attempt.input).then(
      (data) => isCurrent && setOutcome({ attempt, data }),
      (error: unknown) => isCurrent && setOutcome({ attempt, error }),
    );
    return () => {
      isCurrent = false;
    };
  }, [attempt]);

  const current = outcome?.attempt === attempt ? outcome : undefined;
  return {
    data: current?.data,
    error: current?.error,
    isLoading: input !== undefined && !current,
    retry: () => setAttempt({ input }),
  };
}
