import merge from 'deepmerge';

import { isPlainObject } from './guards';
import { joinParts } from './lazyParts';

/** Lists and functions are taken whole; records may leave out any field at any depth. */
export type DeepPartial<T> = T extends readonly unknown[] | ((...args: never[]) => unknown)
  ? T
  : T extends object
    ? { [K in keyof T]?: DeepPartial<T[K]> }
    : T;

interface MergeOptions {
  /** With false, what only one side holds is shared with the result, not copied. */
  clone?: boolean;
  arrayMerge?: (base: unknown[], override: unknown[]) => unknown[];
}

// Style tables hold React elements and memoized components, which look like records and must stay whole.
const isMergeableObject = (value: unknown) => Array.isArray(value) || (isPlainObject(value) && !('$$typeof' in value));

/** A new record with `override` laid over `base` at every depth. Lists are joined unless `arrayMerge` decides. */
export function deepmerge<T extends object>(
  base: T,
  override: NoInfer<DeepPartial<T>> | undefined,
  options?: MergeOptions,
): T;
export function deepmerge<A extends object, B extends object>(
  base: A | undefined,
  override: B | undefined,
  options?: MergeOptions,
): A & B;
export function deepmerge(base: object = {}, override: object = {}, options?: MergeOptions): object {
  return merge(base, override, { isMergeableObject, ...options });
}

/** `deepmerge` in which a list of the override replaces the base's. */
export function deepmergeReplaceArray<T extends object>(base: T, override: NoInfer<DeepPartial<T>> | undefined): T;
export function deepmergeReplaceArray<A extends object, B extends object>(
  base: A | undefined,
  override: B | undefined,
): A & B;
export function deepmergeReplaceArray(base: object | undefined, override: object | undefined): object {
  return deepmerge(base, override, { arrayMerge: (_base, list) => list });
}

/** `deepmergeReplaceArray` for large tables that nobody changes: it copies and builds only what `override` touches. */
export function overlay<T extends object>(base: T, override: object): T {
  const touched = Object.keys(override).filter((name) => Object.hasOwn(base, name));
  const replaced = Object.fromEntries(touched.map((name) => [name, Reflect.get(base, name)]));
  return joinParts(base, deepmerge(replaced, override, { arrayMerge: (_base, list) => list, clone: false }));
}
