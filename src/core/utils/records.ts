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

export type WithoutNull<T> = T extends readonly (infer Item)[]
  ? WithoutNull<Item>[]
  : T extends object
    ? { [K in keyof T]: WithoutNull<Exclude<T[K], null>> | (null extends T[K] ? undefined : never) }
    : T;

/** A copy without its null fields, at every depth and in the records of its lists. */
export function omitDeepNull<T>(record: T): WithoutNull<T>;
export function omitDeepNull(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(omitDeepNull);
  if (!isPlainObject(value)) return value;
  const kept = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(kept.map(([key, field]) => [key, omitDeepNull(field)]));
}

export function asArray<T>(value: T | T[]): T[] {
  return Array.isArray(value) ? value : [value];
}
