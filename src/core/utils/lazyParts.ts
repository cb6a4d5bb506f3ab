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
