/*
 * Draws the graph of one observation and, where favorites may be changed, an icon button below it.
 * The graph sits in an error boundary of its own, so a failed history leaves the button usable.
 * Pressing the button on a favorite deletes it here, while on any other result it moves the
 * surrounding modal to its second level. The outcome of a deletion goes to the parent through
 * onRemoved, and a failure opens the popup.
 */
import { type LayoutChangeEvent, View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { Icon } from '@core/models';
import { LoadingIndicator, renderIcon, Touchable, useLevelTwoModalContext } from '@ui';

import { Screen } from '../../../contract';
import { getUserId, useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';
import type { Observation } from '../../../services/types';
import { trackOnErrorResetPress } from '../../../tags';
import { useCanChangeFavorites } from '../useCanChangeFavorites';
import { ErrorPopup } from './ErrorPopup';
import { HistoricalObservationsGraph } from './HistoricalObservationsGraph';

/** The levels of the modal around it. */
export const ADD_FAVORITES = 1;
/**
 * Both numbers are positions in the levels array of HistoricalObservationsGraphNestedModal, so the
 * order there and the values here must change together.
 */
export const HISTORICAL_OBSERVATION_GRAPH = 0;

interface HistoricalObservationsGraphContainerProps {
  isFavorite: boolean;
  observation: Observation;
  /**
   * Reports the size of the whole container, button included; the parent uses it for the height of
   * the second level.
   */
  onLayout: (event: LayoutChangeEvent) => void;
  onRemoved: () => void;
}

export function HistoricalObservationsGraphContainer({
  isFavorite,
  observation,
  onLayout,
  onRemoved,
}: HistoricalObservationsGraphContainerProps) {
  const {
    content: { labResults: content },
    getIcon,
    metrics,
    myHealthRecordsService,
    state,
    styles: { historicalObservationsGraphContainer: styles },
    theme,
  } = useMyHealthRecordsContextOnly();
  // Works only inside a LevelTwoModal, whose level it changes.
  const { changeLevel } = useLevelTwoModalContext();
  const canChangeFavorites = useCanChangeFavorites();
  // onRemoved runs after the deletion has resolved. A rejection skips it, so the icon keeps
  // showing a favorite while remove.error opens the popup. The button is disabled during loading,
  // which keeps a second press from starting another deletion.
  const remove = useAction(async () => {
    await myHealthRecordsService.deletePreferences(observation, getUserId(state));
    onRemoved();
  });

  return (
    <View onLayout={onLayout} testID="myHealthRecords.graphContainer">
      <theme.errorBoundary.inline
        expectedHeight={174 * theme.scale}
        onReset={() => trackOnErrorResetPress(metrics, Screen.LAB_RESULTS_LANDING)}
      >
        <HistoricalObservationsGraph favorite={observation} />
      </theme.errorBoundary.inline>
      {canChangeFavorites && (
        <View style={styles.iconContainer}>
          <Touchable
            aria-label={formatLabel(isFavorite ? content.unfavorite : content.favorite, { name: observation.name })}
            disabled={remove.loading}
            onPress={() => (isFavorite ? void remove.run() : changeLevel(ADD_FAVORITES))}
            style={styles.iconTarget}
            testID={`myHealthRecords.${isFavorite ? 'remove' : 'add'}.favoriteIcon`}
          >
            {remove.loading ? (
              <LoadingIndicator testID="myHealthRecords.graphContainer.loader" />
            ) : (
              renderIcon(getIcon(isFavorite ? Icon.FILLED_LIKE : Icon.LIKE), styles.icon)
            )}
          </Touchable>
        </View>
      )}
      <ErrorPopup onDismiss={remove.dismissError} visible={Boolean(remove.error)} />
    </View>
  );
}
