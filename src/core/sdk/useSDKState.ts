import { useCallback, useState } from 'react';

import { isSameContent } from '../cache/argumentsKey';
import type { SetState } from '../service/ServiceContext';
import { keysOf } from '../utils/records';

export function useSDKState<TState extends object>(
  initialState: TState,
  syncState: Partial<TState> = {},
): [TState, SetState<TState>] {
  const [state, replaceState] = useState<TState>(() => ({ ...initialState, ...syncState }));
  const setState = useCallback<SetState<TState>>((update) => {
    replaceState((current) => {
      const changes = typeof update === 'function' ? update(current) : update;
      // A new record would redraw everything that reads the state.
      const isSame = keysOf(changes).every((key) => Object.is(changes[key], current[key]));
      return isSame ? current : { ...current, ...changes };
    });
  }, []);

  // Written while rendering, not in an effect, so that no screen or service ever sees the old value.
  const [synced, setSynced] = useState(syncState);
  const changed = keysOf(syncState).filter((key) => !isSameContent(syncState[key], synced[key]));
  if (changed.length > 0) {
    const update: Partial<TState> = {};
    for (const key of changed) update[key] = syncState[key];
    setSynced(syncState);
    setState(update);
  }

  return [state, setState];
}
