import { useCallback, useEffect, useRef, useState } from 'react';

import { argumentsKey, isSameContent } from '../cache/argumentsKey';
import type { Change } from '../lifecycle';
import { mountReader } from '../sdk/mountedReaders';

export interface UseApiOptions {
  /** When false, the service is called once on mount and from then on only by `updater`. */
  callServiceOnArgChange: boolean;
}

const defaultUseApiConfig: UseApiOptions = { callServiceOnArgChange: true };

interface CallState<T> {
  /** The last result. It stays while the next one loads, and beside a failure of the same call. */
  data?: T;
  error?: unknown;
  loading: boolean;
}

/** Calls a service without suspending, on mount and whenever the arguments change in value. */
export function useApi<T, A extends unknown[]>(
  serviceFunction: (...args: A) => Promise<T>,
  args: NoInfer<A>,
  options?: Partial<UseApiOptions>,
): CallState<T> & { updater: () => Promise<void> } {
  const callServiceOnArgChange = options?.callServiceOnArgChange ?? defaultUseApiConfig.callServiceOnArgChange;
  const [state, setState] = useState<CallState<T>>({ loading: false });
  const [currentArgs, setCurrentArgs] = useState(args);
  if (callServiceOnArgChange && !isSameContent(args, currentArgs)) setCurrentArgs(args);

  const callCount = useRef(0);
  const answeredArgs = useRef<A>(undefined);
  const updater = useCallback(
    async (change?: Change) => {
      const call = ++callCount.current;
      // What may still be true stays as it is until there is a newer answer.
      const isQuiet = change?.isUncertain === true && answeredArgs.current === currentArgs;
      if (!isQuiet) setState(({ data }) => ({ data, loading: true }));
      try {
        const data = await serviceFunction(...currentArgs);
        if (call !== callCount.current) return;
        answeredArgs.current = currentArgs;
        setState({ data, loading: false });
      } catch (error) {
        if (call !== callCount.current) return;
        // What was answered for another member or plan says nothing about this one.
        const isSameCall = answeredArgs.current === currentArgs;
        setState(({ data, error: shown }) => ({
          data: isSameCall ? data : undefined,
          error: isQuiet ? shown : error,
          loading: false,
        }));
      }
    },
    [serviceFunction, currentArgs],
  );

  useEffect(() => {
    if (callServiceOnArgChange || callCount.current === 0) void updater();
  }, [callServiceOnArgChange, updater]);

  useEffect(
    () =>
      mountReader({ fn: serviceFunction, key: argumentsKey(currentArgs), reload: (change) => void updater(change) }),
    [currentArgs, serviceFunction, updater],
  );

  return { ...state, updater };
}
