import { useCallback, useSyncExternalStore } from 'react';

import type { BehaviorSubject } from '../events';

/** The subject's current value, and each later one for as long as the component is shown. */
export function useBehaviorSubject<Value>(subject: BehaviorSubject<Value>): [Value] {
  const subscribe = useCallback((onChange: () => void) => subject.subscribe(onChange), [subject]);
  return [useSyncExternalStore(subscribe, () => subject.getValue())];
}
