/** A record whose parts are each built when they are first read. */
export function lazyParts<Parts extends object>(builders: { [Name in keyof Parts]: () => Parts[Name] }): Parts;
export function lazyParts(builders: Record<string, () => unknown>): object {
  const parts = {};
  for (const [name, build] of Object.entries(builders)) {
    let part: unknown;
    Object.defineProperty(parts, name, { enumerable: true, get: () => (part ??= build()) });
  }
  return parts;
}

/** `mapValues` that reads each value, and works out the new one, when that is first read. */
export function lazyValues<T extends object, R>(
  record: T,
  transform: (value: T[Extract<keyof T, string>], key: Extract<keyof T, string>) => R,
): { [K in keyof T]: R };
export function lazyValues(record: object, transform: (value: unknown, key: string) => unknown): object {
  const builders = Object.keys(record).map((key) => [key, () => transform(Reflect.get(record, key), key)]);
  return lazyParts(Object.fromEntries(builders));
}

/** `{ ...base, ...more }`, in which a part that nobody has read yet stays to be built. */
export function joinParts<A extends object, B extends object>(base: A, more: B): A & B;
export function joinParts(base: object, more: object): object {
  return Object.defineProperties(
    {},
    { ...Object.getOwnPropertyDescriptors(base), ...Object.getOwnPropertyDescriptors(more) },
  );
}

/** Records as one, each built when a name is first looked for that none before it has. */
export function chainParts<Value>(builders: readonly (() => Record<string, Value>)[]): Record<string, Value> {
  const built: Record<string, Value> = Object.create(null);
  const waiting = [...builders];
  const buildUntil = (isFound: () => boolean) => {
    while (waiting.length > 0 && !isFound()) Object.assign(built, waiting.shift()?.());
    return built;
  };
  const lookFor = (name: PropertyKey) => buildUntil(() => name in built);
  return new Proxy(built, {
    get: (_, name) => Reflect.get(lookFor(name), name),
    getOwnPropertyDescriptor: (_, name) => Reflect.getOwnPropertyDescriptor(lookFor(name), name),
    has: (_, name) => name in lookFor(name),
    ownKeys: () => Reflect.ownKeys(buildUntil(() => false)),
  });
}
