import { type DateValue, toMillis } from './dateValue';

export enum SortOptions {
  ASCENDING = 'ASCENDING',
  DESCENDING = 'DESCENDING',
}

// These sort in place and keep equal items in their order. Copy a list that a cache holds before sorting it.

const signOf = (order: SortOptions) => (order === SortOptions.ASCENDING ? 1 : -1);

/** Items without a date come last in either order. */
export function sortWithDate<T>(list: T[], get: (item: T) => DateValue, order: SortOptions): T[] {
  const times = new Map(list.map((item) => [item, toMillis(get(item)) * signOf(order)]));
  const rankOf = (item: T) => {
    const time = times.get(item) ?? Number.NaN;
    return Number.isNaN(time) ? Number.MAX_SAFE_INTEGER : time;
  };
  return list.sort((a, b) => rankOf(a) - rankOf(b));
}

export function sortWithString<T>(list: T[], get: (item: T) => string | undefined, order: SortOptions): T[] {
  return list.sort((a, b) => (get(a) ?? '').localeCompare(get(b) ?? '') * signOf(order));
}

/** Ascending puts false first. */
export function sortWithBoolean<T>(list: T[], get: (item: T) => boolean, order: SortOptions): T[] {
  return list.sort((a, b) => (Number(get(a)) - Number(get(b))) * signOf(order));
}
