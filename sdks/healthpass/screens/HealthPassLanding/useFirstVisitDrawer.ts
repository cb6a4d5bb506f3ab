/*
 * Decides when the welcome drawer shows and what its buttons do. A flag in secure storage tells
 * whether it was seen; it is read on mount and written on closing, whichever button closes it.
 */
import { useEffect, useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useHealthPassContext } from '../../HealthPassContext';
import { usePermissionModalStorage } from '../../hooks/usePermissionModalStorage';
import type { CovidPass } from '../../services/types';
import { HEALTH_PASS_TAGS } from '../../tags';

const { ACTIONS, STATES } = HEALTH_PASS_TAGS;

export interface FirstVisitDrawerProps {
  healthPass?: CovidPass;
  isLoaded: boolean;
  onAddPhotosPress: () => void;
}

export function useFirstVisitDrawer({ healthPass, isLoaded, onAddPhotosPress }: FirstVisitDrawerProps) {
  const { content, logger, metrics, secureStorage, state } = useHealthPassContext();
  const { drawerStorageKey } = usePermissionModalStorage();
  // Starts false, so the drawer stays shut until storage has answered.
  const [isFirstVisit, setFirstVisit] = useState(false);

  // A failed read counts as seen, so broken storage does not bring the drawer up on each visit.
  useEffect(() => {
    secureStorage.getSecureData(drawerStorageKey).then(
      (seen) => setFirstVisit(!seen),
      () => setFirstVisit(false),
    );
  }, [drawerStorageKey, secureStorage]);

  const isOwnPass = state.selectedMember.userId === state.memberContext.profile?.primaryId;
  const isVisible =
    isFirstVisit && isLoaded && isOwnPass && !healthPass?.cardImages.front && !healthPass?.cardImages.back;
  useAnalyticsOnFocus({ enabled: isVisible, tag: STATES.HEALTH_PASS_WELCOME_MODAL });

  // Hides at once without waiting for storage. If the write fails, the drawer may come back on a
  // later visit.
  const close = () => {
    setFirstVisit(false);
    secureStorage
      .setSecureData(drawerStorageKey, true)
      .catch((error: unknown) => logger.warn('Could not remember the first visit', { error }));
  };
  // The drawer is closed before the photo flow is started.
  const addPhotos = () => {
    metrics.trackAction(ACTIONS.HEALTH_PASS_WELCOME_MODAL_ADD_PHOTO_BUTTON);
    close();
    onAddPhotosPress();
  };
  const notNow = () => {
    metrics.trackAction(ACTIONS.HEALTH_PASS_WELCOME_MODAL_NOT_NOW_BUTTON);
    close();
  };

  const { title } = content.healthPassNestedWelcomeDrawer;
  // Hidden details give an empty list, which makes the drawer skip its dose step.
  const doses = (state.isHealthPassVisible && healthPass?.doses) || [];

  return { addPhotos, close, doses, isVisible, notNow, title };
}
