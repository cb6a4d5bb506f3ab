/*
 * Puts two buttons under a result: a heart that adds it to the favorites or takes it out, and one
 * that opens its history. A press is tracked here and then handed to the actions from
 * LabResultsContext, so the requests and the dialogs belong to the provider and not to each
 * result.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { renderIcon, Touchable } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import { readBound } from '../../services/adapters/readNumber';
import type { Observation } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';
import { useLabResultsContext } from './LabResultsContext';
import { useCanChangeFavorites } from './useCanChangeFavorites';

const { ACTIONS } = MY_HEALTH_RECORDS_TAGS;

/** The heart and the way to the result's history. Only what a graph can show has them, also beyond the instrument's reach. */
export function LabResultsIconContainer({ observation }: { observation: Observation }) {
  const {
    content: { labResults: content },
    getIcon,
    metrics,
    styles: { labResults: styles },
  } = useMyHealthRecordsContextOnly();
  const actions = useLabResultsContext();
  const canChangeFavorites = useCanChangeFavorites();
  const { favorite, name, value } = observation;
  // Without a provider nothing could carry out a press, and a value that readBound can't read has
  // no place on a graph. This return has to stay below the hooks, which React needs in the same
  // order on every render.
  if (!actions || !readBound(value)) return null;

  const onFavoritePress = () => {
    metrics.trackAction(ACTIONS.LAB_RESULTS_FAVORITE_ICON);
    // The flag on the observation decides, and no copy is kept here, so the heart changes only
    // when an observation with the new flag is passed in.
    if (favorite) actions.onRemoveFavoritePress(observation);
    else actions.onAddFavoritePress(observation);
  };
  const onGraphPress = () => {
    metrics.trackAction(ACTIONS.LAB_RESULTS_GRAPH_VIEW_ICON);
    actions.onHistoricalObservationGraphIconPress(observation);
  };

  return (
    <View style={styles.iconContainer}>
      {canChangeFavorites && (
        <Touchable
          aria-label={formatLabel(favorite ? content.unfavorite : content.favorite, { name })}
          disabled={actions.isChangingFavorite}
          onPress={onFavoritePress}
          style={styles.iconTarget}
          testID={`myHealthRecords.labResults.${favorite ? 'favorite' : 'unfavorite'}`}
        >
          {renderIcon(getIcon(favorite ? Icon.FILLED_LIKE : Icon.LIKE), styles.icon)}
        </Touchable>
      )}
      <Touchable
        aria-label={formatLabel(content.showGraph, { name })}
        onPress={onGraphPress}
        style={styles.iconTarget}
        testID="myHealthRecords.labResults.graphIcon"
      >
        {renderIcon(getIcon(Icon.STOCKS), styles.icon)}
      </Touchable>
    </View>
  );
}
