const resets: (() => void)[] = [];

/** Something the sandbox remembers until it stops or is reset. */
export function remember<T>(create: () => T): () => T {
  let held: { value: T } | undefined;
  resets.push(() => {
    held = undefined;
  });
  return () => (held ??= { value: create() }).value;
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

export function resetState(): void {
  for (const reset of resets) reset();
}
