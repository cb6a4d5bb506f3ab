import { inspect } from 'node:util';

const resets: (() => void)[] = [];
const looks: (() => unknown)[] = [];

/** Something about the tests themselves, which the sandbox keeps until it stops or is reset. */
export function keep<T>(create: () => T): () => T {
  return hold(create).get;
}

/** Something the sandbox remembers until it stops or is reset. */
export function remember<T>(create: () => T): () => T {
  const { get, look } = hold(create);
  looks.push(look);
  return get;
}

function hold<T>(create: () => T) {
  let held: { value: T } | undefined;
  resets.push(() => {
    held = undefined;
  });
  return { get: () => (held ??= { value: create() }).value, look: () => held?.value };
}

/** Like `remember`, with one value for each person, made when it is first asked for. */
export function rememberFor<Owner extends { mbrUid: string }, T>(create: (owner: Owner) => T): (owner: Owner) => T {
  const values = remember(() => new Map<string, T>());
  return (owner) => {
    const value = values().get(owner.mbrUid) ?? create(owner);
    values().set(owner.mbrUid, value);
    return value;
  };
}

/** All that is remembered, to tell whether a request has changed any of it. */
export const describeState = () =>
  inspect(
    looks.map((look) => look()),
    { compact: true, depth: Infinity, maxArrayLength: null, maxStringLength: null },
  );

export function resetState(): void {
  for (const reset of resets) reset();
}
