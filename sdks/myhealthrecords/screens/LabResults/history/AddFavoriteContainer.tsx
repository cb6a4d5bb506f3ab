/*
 * Asks in the level two modal whether a result should become a favorite. The button tracks the
 * press and runs one action, which saves the preference, tells the caller and switches the modal
 * back to the graph. When saving fails the view stays, with ErrorPopup over it.
 */
import { View } from 'react-native';

import { capitalizeOnly, formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { consoleLog } from '@core/utils';
import { Button, Text, useLevelTwoModalContext } from '@ui';

import { getUserId, useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';
import type { Observation } from '../../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../../tags';
import { ErrorPopup } from './ErrorPopup';
import { HISTORICAL_OBSERVATION_GRAPH } from './HistoricalObservationsGraphContainer';

interface AddFavoriteContainerProps {
  minHeight: number;
  observation: Observation;
  /**
   * Called once the preference is saved, just before the modal changes level.
   */
  onAdded: () => void;
}

/** Asks before a result joins the favorites, and then goes back to its graph. */
export function AddFavoriteContainer({ minHeight, observation, onAdded }: AddFavoriteContainerProps) {
  const {
    content: {
      labResults: { addFavorites: content },
    },
    metrics,
    myHealthRecordsService,
    state,
    styles: { addFavoriteContainer: styles },
  } = useMyHealthRecordsContextOnly();
  const { changeLevel } = useLevelTwoModalContext();
  // The error callback only logs. What the user sees comes from `add.error`, which opens the popup
  // until dismissError is called.
  const add = useAction(
    async () => {
      // Has to be awaited first: a rejection skips the two steps below, so that neither the caller
      // nor the graph takes a failed addition for a success.
      await myHealthRecordsService.updatePreferences(observation, getUserId(state));
      onAdded();
      changeLevel(HISTORICAL_OBSERVATION_GRAPH);
    },
    (error) => consoleLog.warn(`Add favorite failed - ${String(error)}`),
  );
  const onAddFavoritePress = () => {
    metrics.trackAction(MY_HEALTH_RECORDS_TAGS.ACTIONS.GRAPH_VIEW_MODAL_ADD_FAVORITE_BUTTON);
    void add.run();
  };

  return (
    <View style={[styles.contentWrapper, { minHeight }]} testID="myHealthRecords.addFavoriteContainer">
      <View>
        <Text h3 role="heading" style={styles.header}>
          {observation.name}
        </Text>
        <Text>{formatLabel(content.description, { favorite: capitalizeOnly(observation.name) })}</Text>
      </View>
      <Button
        loading={add.loading}
        onPress={onAddFavoritePress}
        testID="myHealthRecords.addFavoriteContainer.addButton"
        title={content.buttonTitle}
      />
      <ErrorPopup onDismiss={add.dismissError} visible={Boolean(add.error)} />
    </View>
  );
}
