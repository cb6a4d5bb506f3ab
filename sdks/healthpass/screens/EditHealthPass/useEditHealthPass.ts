/*
 * Gathers the state and handlers for the edit screen, combining the shared pass, the photo capture
 * permission and a toggle action. The toggle runs through useAction, whose loading and error
 * values become the screen's progress and alert flags. The shared visibility changes only after
 * the service call succeeds, so a failure leaves it as it was.
 */
import { useRef, useState } from 'react';

import { useAction } from '@core/hooks';
import type { HealthPass } from '@core/models';

import type { CapturePhotoFlowHandle } from '../../components/Capture/CapturePhotoFlow';
import { useHealthPassContext } from '../../HealthPassContext';
import { useHealthPass } from '../../hooks/useHealthPass';
import { useSelfReportEnabled } from '../../hooks/useSelfReportEnabled';
import { HEALTH_PASS_TAGS } from '../../tags';

const { EDIT_HEALTH_PASS_SHOW_VACCINE_DATA_TOGGLE_OFF, EDIT_HEALTH_PASS_SHOW_VACCINE_DATA_TOGGLE_ON } =
  HEALTH_PASS_TAGS.ACTIONS;

export function useEditHealthPass() {
  const { content, healthPassService, logger, metrics, setState, state } = useHealthPassContext();
  const { hasLoadFailed, healthPass, isLoading } = useHealthPass();
  const capturePhotoFlowEnabled = useSelfReportEnabled();
  // Null until the capture flow mounts, which is why onImagePress calls it with optional chaining.
  const capturePhotoFlowRef = useRef<CapturePhotoFlowHandle>(null);
  const [isLoadErrorDismissed, setLoadErrorDismissed] = useState(false);

  // Turning the switch on passes hide true, which tracks the OFF action, since the tag describes
  // the data being shown, and sends visible false. If the selected member has changed by the time
  // the call resolves, the update is an empty object and the new member's visibility is left
  // alone.
  const toggle = useAction(
    async (hide: boolean) => {
      metrics.trackAction(
        hide ? EDIT_HEALTH_PASS_SHOW_VACCINE_DATA_TOGGLE_OFF : EDIT_HEALTH_PASS_SHOW_VACCINE_DATA_TOGGLE_ON,
      );
      const mcid = state.selectedMember.userId;
      const visible = !hide;
      await healthPassService.toggleDetailVisibility({ mcid, visible });
      // The member may have gone back and chosen someone else meanwhile.
      setState(({ selectedMember }) => (selectedMember.userId === mcid ? { isHealthPassVisible: visible } : {}));
    },
    (error) => logger.error('Failed to show or hide the vaccine details', { error, remote: true }),
  );

  // Compared with undefined rather than tested for truth, so a falsy thrown value such as null
  // still counts as an error.
  const isToggleDetailsError = toggle.error !== undefined;
  return {
    capturePhotoFlowEnabled,
    capturePhotoFlowRef,
    cardImages: healthPass?.cardImages ?? {},
    content: content.editHealthPass,
    hasError: isToggleDetailsError || (hasLoadFailed && !isLoadErrorDismissed),
    hasVaccineData: !!healthPass?.doses?.length,
    isHealthPassVisible: state.isHealthPassVisible,
    isLoading,
    isToggleDetailsError,
    isToggling: toggle.loading,
    keepsPhotos: healthPassService.keepsPhotosOf(state.selectedMember.userId),
    // Closes the error on show: the toggle error first, and a load error behind it on the next
    // press.
    onErrorClosePress: () => (isToggleDetailsError ? toggle.dismissError() : setLoadErrorDismissed(true)),
    // Discards the promise, since the switch doesn't wait for a result; the outcome arrives
    // through loading and error.
    onHealthPassImageToggle: (hide: boolean) => void toggle.run(hide),
    onImagePress: (face: HealthPass.CardFace) => capturePhotoFlowRef.current?.startPhotoCaptureFlow(face),
  };
}
