import type { TrackedValue } from '../wire/draft';

export function track<T>(value: T, valueChanged: boolean, prevValue: T | undefined): TrackedValue<T> {
  return valueChanged && prevValue !== undefined ? { value, valueChanged, prevValue } : { value, valueChanged };
}

export const getValueString = (value: string | undefined, previous: string | undefined) =>
  track(value ?? '', value !== previous, previous);

export const getValueNumber = (value: number, previous: number | undefined) =>
  track(value, value !== previous, previous);

export const getValueIndicator = <T>(value: T, previous: T | undefined) => track(value, value !== previous, undefined);
