/*
 * Loads the history of one test by its code and draws it as a line graph. getHistoryPoints splits
 * the readings into those in the newest one's unit, which become the line, and the rest, which are
 * listed as text below it.
 */
import { formatDate, formatLabel } from '@core/format';
import { useAsyncResource } from '@core/sdk';
import { Graph, Text } from '@ui';

import { getUserId, useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';
import type { LabPreference } from '../../../services/types';
import { getHistoryPoints, isSameUnit } from './historyPoints';

/** The values of one test over time, against its normal range. */
export function HistoricalObservationsGraph({ favorite }: { favorite: LabPreference }) {
  const {
    content,
    myHealthRecordsService,
    state,
    styles: { historicalObservationsGraphContainer: styles },
  } = useMyHealthRecordsContextOnly();
  const [readHistory] = useAsyncResource(
    myHealthRecordsService.getHistoricalObservations,
    getUserId(state),
    favorite.code,
  );
  const history = readHistory();
  const { others, points, unit } = getHistoryPoints(history);
  const { noGraph, notInGraph } = content.labResults;
  // The newest reading matches its own unit, so no points means that no entry had a readable
  // number and a valid date; the others are empty then too.
  if (points.length === 0) return <Text>{noGraph}</Text>;

  // Taken from the first entry in the plotted unit, since limits in another unit would not fit the
  // axis.
  const range = history.find(({ observation }) => isSameUnit(observation.unit, unit))?.observation.range;
  // A sign "<", value 5 and unit "mg/dL" give "<5 mg/dL (date)"; a missing unit is dropped without
  // leaving a double space.
  const results = others.map((other) =>
    [other.sign + other.value, other.unit, `(${formatDate(other.date)})`].filter(Boolean).join(' '),
  );
  return (
    <>
      <Graph
        data={points}
        normalMax={range?.max}
        normalMin={range?.min}
        testID="myHealthRecords.historyGraph"
        type="line"
        unit={unit}
      />
      {results.length > 0 && (
        <Text style={styles.notInGraph}>{formatLabel(notInGraph, { results: results.join(', ') })}</Text>
      )}
    </>
  );
}
