import { useAsyncResource } from '@core/sdk';
import { Graph, Text } from '@ui';

import { getUserId, useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';
import type { LabPreference } from '../../../services/types';
import { getHistoryPoints, isSameUnit } from './historyPoints';

/** The values of one test over time, against its normal range. */
export function HistoricalObservationsGraph({ favorite }: { favorite: LabPreference }) {
  const { content, myHealthRecordsService, state } = useMyHealthRecordsContextOnly();
  const [readHistory] = useAsyncResource(
    myHealthRecordsService.getHistoricalObservations,
    getUserId(state),
    favorite.code,
  );
  const history = readHistory();
  const { points, unit } = getHistoryPoints(history);
  if (points.length === 0) return <Text>{content.labResults.noGraph}</Text>;

  const range = history.find(({ observation }) => isSameUnit(observation.unit, unit))?.observation.range;
  return (
    <Graph
      data={points}
      normalMax={range?.max}
      normalMin={range?.min}
      testID="myHealthRecords.historyGraph"
      type="line"
      unit={unit}
    />
  );
}
