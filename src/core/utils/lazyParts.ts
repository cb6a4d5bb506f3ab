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
