/** Builds a guard that accepts exactly the values of a string enum. */
export function isOfEnumType<T extends string>(enumRecord: Record<string, T>): (value: unknown) => value is T {
  const values = new Set<unknown>(Object.values(enumRecord));
  return (value): value is T => values.has(value);
}
