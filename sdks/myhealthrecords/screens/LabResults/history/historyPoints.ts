import { SortOptions, sortWithDate } from '@core/utils';

import { readBound } from '../../../services/adapters/readNumber';
import type { HistoricalObservation } from '../../../services/types';

/** Laboratories write one unit in many ways, as "mg/dL" and "MG/DL". */
export const isSameUnit = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

/** The numbers of a history that can share one graph: those in the newest one's unit. */
export function getHistoryPoints(history: HistoricalObservation[]) {
  const points = history.flatMap(({ date, observation: { unit, value } }) => {
    const bound = readBound(value);
    return bound && date.isValid ? { date, unit, value: bound.number } : [];
  });
  const [newest] = sortWithDate([...points], ({ date }) => date, SortOptions.DESCENDING);
  return { points: points.filter(({ unit }) => isSameUnit(unit, newest?.unit)), unit: newest?.unit };
}
