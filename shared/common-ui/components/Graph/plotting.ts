import { DateTime } from 'luxon';

export type PlotType = 'bar' | 'dot' | 'line';

export interface GraphValue {
  /** Text is read as ISO 8601. */
  date: Date | DateTime | string;
  /** Before a value that is only known to lie beyond this one, as in ">500". */
  sign?: string;
  value: number;
}

export interface DatedValue {
  date: DateTime;
  sign?: string;
  value: number;
}

interface Place {
  /** From the left of the plot. */
  x: number;
  /** Above the bottom of the plot. */
  y: number;
}

export type PlottedPoint = DatedValue & Place;

const TICK_STEPS = 4;

function toDateTime(date: GraphValue['date']): DateTime {
  if (typeof date === 'string') return DateTime.fromISO(date);
  return date instanceof Date ? DateTime.fromJSDate(date) : date;
}

/** The values that can be drawn, oldest first. */
export const toSeries = (data: readonly GraphValue[]): DatedValue[] =>
  data
    .map(({ date, ...entry }) => ({ ...entry, date: toDateTime(date) }))
    .filter(({ date, value }) => date.isValid && Number.isFinite(value))
    .sort((a, b) => a.date.toMillis() - b.date.toMillis());

/** Round, evenly spaced axis values that take in all of `values`. */
export function getTicks(values: number[]): number[] {
  const [least, greatest] = [Math.min(...values), Math.max(...values)];
  // What never changes is shown close up.
  const roughStep = (greatest - least || Math.abs(greatest) / 25 || 1) / TICK_STEPS;
  const magnitude = 10 ** Math.floor(Math.log10(roughStep));
  const step = magnitude * ([1, 2, 5].find((factor) => factor * magnitude >= roughStep) ?? 10);
  // One step of air where a value would lie on the edge, but never below zero for a measure that has no negatives.
  const first = Math.max(Math.ceil(least / step) - 1, least >= 0 ? 0 : -Infinity);
  const last = Math.floor(greatest / step) + 1;
  return Array.from({ length: last - first + 1 }, (_, index) => Number(((first + index) * step).toPrecision(10)));
}

/** Maps `from`…`to` onto 0…`length`; a range of one value maps to the middle. */
export const linearScale = (from: number, to: number, length: number) => (value: number) =>
  to === from ? length / 2 : ((value - from) / (to - from)) * length;

export const getDistance = (type: PlotType, a: Place, b: Place) =>
  type === 'bar' ? Math.abs(a.x - b.x) : Math.hypot(a.x - b.x, a.y - b.y);

export const withUnit = ({ sign = '', value }: Pick<GraphValue, 'sign' | 'value'>, unit?: string) =>
  sign + value + (unit && unit !== '%' ? ` ${unit}` : (unit ?? ''));
