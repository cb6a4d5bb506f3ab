import { SortOptions, sortWithDate } from '@core/utils';

import { readBound } from '../../../services/adapters/readNumber';
import type { HistoricalObservation } from '../../../services/types';

/** Laboratories write one unit in many ways, as "mg/dL" and "MG/DL". */
export const isSameUnit = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

/** The numbers of a history. Those in the newest one's unit share one graph, the others have no place there. */
export function getHistoryPoints(history: HistoricalObservation[]) {
  const points = history.flatMap(({ date, observation: { unit, value } }) => {
    const bound = readBound(value);
    return bound && date.isValid ? { date, sign: bound.sign, unit, value: bound.number } : [];
  });
  const [newest] = sortWithDate([...points], ({ date }) => date, SortOptions.DESCENDING);
  const isPlotted = ({ unit }: { unit?: string }) => isSameUnit(unit, newest?.unit);
  return {
    others: points.filter((point) => !isPlotted(point)),
    points: points.filter(isPlotted),
    unit: newest?.unit,
  };
}
