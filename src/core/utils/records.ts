import { isPlainObject } from './guards';

/** `Object.keys` for a record that is known to hold no keys beyond those of its type. */
export function keysOf<T extends object>(record: T): Extract<keyof T, string>[] {
  return Object.keys(record) as Extract<keyof T, string>[];
}

export function mapValues<T extends object, R>(
  record: T,
  transform: (value: T[Extract<keyof T, string>], key: Extract<keyof T, string>) => R,
): { [K in keyof T]: R } {
  return Object.fromEntries(keysOf(record).map((key) => [key, transform(record[key], key)])) as { [K in keyof T]: R };
}

export function lowercaseKeys<T>(record: Readonly<Record<string, T>>): Record<string, T> {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [key.toLowerCase(), value]));
}

/** A copy without its null fields and entries, at every depth. The fields named in `kept` stay as they are. */
export function omitDeepNull(value: unknown, kept: readonly string[] = []): unknown {
  if (Array.isArray(value)) return value.filter((item) => item !== null).map((item) => omitDeepNull(item, kept));
  if (!isPlainObject(value)) return value;
  const fields = Object.entries(value).filter(([key, field]) => field !== null || kept.includes(key));
  return Object.fromEntries(
    fields.map(([key, field]) => [key, kept.includes(key) ? field : omitDeepNull(field, kept)]),
  );
}

export function asArray<T>(value: T | T[]): T[] {
  return Array.isArray(value) ? value : [value];
}
