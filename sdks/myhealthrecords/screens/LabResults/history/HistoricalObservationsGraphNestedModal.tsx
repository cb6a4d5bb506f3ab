/*
 * Holds the two-level modal around a result's graph and the banner that reports a change to its
 * favorites. Both levels report success to one handler here, which records the kind of change and
 * opens the banner. From that record comes isFavorite, which picks the icon on the first level and
 * the texts of the banner.
 */
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { BannerAlert, LevelTwoModal } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';
import type { Observation } from '../../../services/types';
import { AddFavoriteContainer } from './AddFavoriteContainer';
import { HistoricalObservationsGraphContainer } from './HistoricalObservationsGraphContainer';

/**
 * The last successful change; it overrides what the observation itself says.
 */
export enum FavoriteType {
  ADD = 'ADD',
  REMOVE = 'REMOVE',
}

interface HistoricalObservationsGraphNestedModalProps {
  observation: Observation;
  onClosePress: () => void;
}

/** A result over time; on a second level it is added to the favorites. */
export function HistoricalObservationsGraphNestedModal({
  observation,
  onClosePress,
}: HistoricalObservationsGraphNestedModalProps) {
  const { addFavorites, banner } = useMyHealthRecordsContextOnly().content.labResults;
  // Undefined until a change succeeds in this modal, and then kept for as long as it is mounted.
  const [favoriteUpdateSuccessType, setFavoriteUpdateSuccessType] = useState<FavoriteType>();
  // Kept apart from the type, so that dismissing the banner doesn't undo the favorite state shown
  // by the icon.
  const [isAnnounced, setAnnounced] = useState(false);
  // Height measured on the first level and given to the second as its minimum, so the modal need
  // not shrink on the way; 0 until the first layout.
  const [graphHeight, setGraphHeight] = useState(0);

  const onSuccessFavoriteUpdate = (type: FavoriteType) => {
    setFavoriteUpdateSuccessType(type);
    setAnnounced(true);
  };
  // The observation prop isn't updated by a change made here. With favorite set and a later
  // REMOVE, the first branch gives false although the prop still says favorite.
  const isFavorite = favoriteUpdateSuccessType
    ? favoriteUpdateSuccessType === FavoriteType.ADD
    : Boolean(observation.favorite);

  return (
    <>
      <LevelTwoModal
        levels={[
          {
            // First level, index 0, which is HISTORICAL_OBSERVATION_GRAPH.
            render: () => (
              <HistoricalObservationsGraphContainer
                isFavorite={isFavorite}
                observation={observation}
                onLayout={({ nativeEvent }) => setGraphHeight(nativeEvent.layout.height)}
                onRemoved={() => onSuccessFavoriteUpdate(FavoriteType.REMOVE)}
              />
            ),
            title: observation.name,
          },
          {
            // Second level, index 1, reached by changeLevel(ADD_FAVORITES).
            render: () => (
              <AddFavoriteContainer
                minHeight={graphHeight}
                observation={observation}
                onAdded={() => onSuccessFavoriteUpdate(FavoriteType.ADD)}
              />
            ),
            title: addFavorites.title,
          },
        ]}
        onRequestClose={onClosePress}
        showFullScreen
        visible
      />
      <BannerAlert
        body={formatLabel(isFavorite ? banner.addedBody : banner.removedBody, { name: observation.name })}
        isVisibleOverride={isAnnounced}
        onDismiss={() => setAnnounced(false)}
        testID={`myHealthRecords.${isFavorite ? 'add' : 'remove'}.bannerAlert`}
        title={isFavorite ? banner.added : banner.removed}
      />
    </>
  );
}
