import { useState } from 'react';

import { isSameContent } from '../cache/argumentsKey';

function hasSameFields(a: object, b: object, ignored: string[]): boolean {
  const names = new Set([...Object.keys(a), ...Object.keys(b)]);
  return [...names].every(
    (name) => ignored.includes(name) || isSameContent(Reflect.get(a, name), Reflect.get(b, name)),
  );
}

/**
 * Gives the record of an earlier render while the new one has the same fields, so that nothing that depends on it is
 * drawn again. A function counts by its identity, unless its field is `ignored`.
 */
export function useSameRecord<T extends object>(next: T, ignored: string[] = []): T {
  const [held] = useState(() => ({ record: next }));
  // Not in an effect: what is drawn below takes the record while it renders.
  if (held.record !== next && !hasSameFields(held.record, next, ignored)) Object.assign(held, { record: next });
  return held.record;
}
