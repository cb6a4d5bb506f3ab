import { clamp } from '@core/utils';

const SHOWN = 5;

/** The numbers to offer: a few around the current one, and as many at either end. */
export function getPageNumbers(current: number, pageCount: number): number[] {
  const length = Math.min(SHOWN, pageCount);
  const first = clamp(current - Math.floor(SHOWN / 2), 1, pageCount - length + 1);
  return Array.from({ length }, (_, index) => first + index);
}
