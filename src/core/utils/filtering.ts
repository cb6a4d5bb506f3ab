import { DateTime } from 'luxon';

import { type DateValue, toMillis } from './dateValue';

type GetDate<T> = (item: T) => DateValue;

export interface Period {
  quantity: number;
  unit: 'days' | 'weeks' | 'months' | 'years';
}

/** The items dated on or after `start`. */
export function dateRangeFilter<T>(list: readonly T[], getDate: GetDate<T>, start: DateValue): T[] {
  const startTime = toMillis(start);
  return list.filter((item) => toMillis(getDate(item)) >= startTime);
}

/** The items dated on or before `end`. */
export function dateEnd<T>(list: readonly T[], getDate: GetDate<T>, end: DateValue): T[] {
  const endTime = toMillis(end);
  return list.filter((item) => toMillis(getDate(item)) <= endTime);
}

/** The items of the last `period`, its whole first day included. */
export function previousDateFilter<T>(list: readonly T[], { quantity, unit }: Period, getDate: GetDate<T>): T[] {
  return dateRangeFilter(
    list,
    getDate,
    DateTime.now()
      .minus({ [unit]: quantity })
      .startOf('day'),
  );
}

export function last30DaysFilter<T>(list: readonly T[], getDate: GetDate<T>): T[] {
  return previousDateFilter(list, { quantity: 30, unit: 'days' }, getDate);
}

export function stringMatchingFilter<T>(
  list: readonly T[],
  text: string,
  getText: (item: T) => string | undefined,
): T[] {
  return list.filter((item) => getText(item) === text);
}

/** Keeps the first item of each key. */
export function removeDuplicates<T>(list: readonly T[], key: keyof T | ((item: T) => unknown)): T[] {
  const seen = new Set<unknown>();
  return list.filter((item) => {
    const value = typeof key === 'function' ? key(item) : item[key];
    return !seen.has(value) && seen.add(value);
  });
}
