/*
 * Supplies the three ways out of the permission popup. Each reports through closeModal, and only
 * agreeing passes true.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useHealthPassContext } from '../../HealthPassContext';
import { usePermissionModalStorage } from '../../hooks/usePermissionModalStorage';
import { HEALTH_PASS_TAGS } from '../../tags';

export type CloseModal = (accepted: boolean) => void;

export function usePermissionModal(closeModal: CloseModal) {
  const { logger, metrics, navigationHandler, secureStorage, state } = useHealthPassContext();
  const { permissionsModalKey } = usePermissionModalStorage();
  useAnalyticsOnFocus({ tag: HEALTH_PASS_TAGS.STATES.YOUR_PERMISSION_MODAL });

  return {
    onAgreePress: () => {
      metrics.trackState(HEALTH_PASS_TAGS.STATES.ACCESS_CAMERA_MODAL);
      // Not awaited, so the camera need not wait for storage. If saving fails, the agreement still
      // holds for this photo but is not remembered.
      secureStorage
        .setSecureData(permissionsModalKey, state.selectedMember.userId)
        .catch((error: unknown) => logger.warn('Could not remember the photo agreement', { error }));
      closeModal(true);
    },
    onCancelPress: () => closeModal(false),
    onLinkPress: () => {
      // Reading the policy counts as not agreeing: the flow ends before the link opens, and the
      // member has to start again.
      closeModal(false);
      navigationHandler.linkTo({ action: AppUrl.ABOUT_PRIVACY });
    },
  };
}
