/** Nested records count as the same only when they are the very same object. */
export function isShallowEqual(a: object, b: object): boolean {
  if (a === b) return true;
  const names = Object.keys(a);
  return (
    names.length === Object.keys(b).length &&
    names.every((name) => Object.hasOwn(b, name) && Object.is(Reflect.get(a, name), Reflect.get(b, name)))
  );
}

/** A copy with other entries. What neither holds built yet stays unbuilt, which a spread would not allow. */
export function withEntries<Parts extends object>(parts: Parts, overrides: Partial<Parts>): Parts;
export function withEntries(parts: object, overrides: object): object {
  return Object.defineProperties(
    {},
    { ...Object.getOwnPropertyDescriptors(parts), ...Object.getOwnPropertyDescriptors(overrides) },
  );
}
