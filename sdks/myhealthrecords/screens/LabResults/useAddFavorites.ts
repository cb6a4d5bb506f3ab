/*
 * Keeps the state of the confirmation drawer and runs the update behind it. Choosing a result
 * stores it and opens the drawer, and the add button then sends that stored result to the service.
 * Success and failure both close the drawer, followed by the banner or the shared error modal.
 */
import { useRef, useState } from 'react';

import { showErrorModal } from '@core/events';
import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import type { BannerAlertHandle } from '@ui';

import { getUserId, useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { Observation } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

const { ACTIONS, STATES } = MY_HEALTH_RECORDS_TAGS;

/** Adds a result to the favorites once the member has confirmed it in a drawer. */
export function useAddFavorites() {
  const { content, metrics, myHealthRecordsService, state } = useMyHealthRecordsContextOnly();
  const addFavoriteBannerAlertRef = useRef<BannerAlertHandle>(null);
  // Stays set after the drawer closes, so its title and description don't go blank.
  const [observation, setObservation] = useState<Observation>();
  const [isDrawerOpen, setDrawerOpen] = useState(false);

  // The failure is handled here and not passed on, and its early return keeps the success banner
  // from being triggered.
  const add = useAction(async (selected: Observation) => {
    try {
      await myHealthRecordsService.updatePreferences(selected, getUserId(state));
    } catch {
      setDrawerOpen(false);
      showErrorModal();
      return;
    }
    // The ref is empty until the caller attaches it to a banner; without one, the add still
    // succeeds silently.
    setDrawerOpen(false);
    addFavoriteBannerAlertRef.current?.trigger();
  });

  return {
    addFavoriteBannerAlertRef,
    drawerDescription: observation
      ? formatLabel(content.labResults.addFavorites.description, { favorite: observation.name })
      : '',
    drawerTitle: observation?.name ?? '',
    isDrawerOpen,
    isLoading: add.loading,
    // The press is tracked even when no result has been chosen, in which case nothing is sent.
    onAddButtonPress() {
      metrics.trackAction(ACTIONS.ADD_FAVORITES_MODAL_ADD_BUTTON);
      if (observation) void add.run(observation);
    },
    onAddFavoritePress(selected: Observation) {
      metrics.trackState(STATES.ADD_TO_FAVORITES_MODAL);
      setObservation(selected);
      setDrawerOpen(true);
    },
    // Closes the drawer but doesn't stop an update already under way.
    onCancelPress: () => setDrawerOpen(false),
  };
}
