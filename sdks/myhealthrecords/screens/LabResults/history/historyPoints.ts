import { SortOptions, sortWithDate } from '@core/utils';

import type { HistoricalObservation } from '../../../services/types';

/** The numbers of a history that can share one graph: those in the newest one's unit. */
export function getHistoryPoints(history: HistoricalObservation[]) {
  const points = history.flatMap(({ date, observation: { unit, value } }) =>
    typeof value === 'number' && date.isValid ? { date, unit, value } : [],
  );
  const [newest] = sortWithDate([...points], ({ date }) => date, SortOptions.DESCENDING);
  return { points: points.filter(({ unit }) => unit === newest?.unit), unit: newest?.unit };
}
