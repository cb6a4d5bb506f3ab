/*
 * Gathers the state and handlers for editing a pass: showing or hiding vaccine details, replacing
 * photos and dismissing errors. The pass and its visibility live in the shared context, while the
 * progress of the switch and the dismissal of a load error are local. A change goes to the service
 * first and reaches the shared state only after it succeeds.
 */
import { useRef, useState } from 'react';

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
  const capturePhotoFlowRef = useRef<CapturePhotoFlowHandle>(null);
  // One value instead of two flags, so sending and failed can't both hold.
  const [toggle, setToggle] = useState<'failed' | 'idle' | 'sending'>('idle');
  const [isLoadErrorDismissed, setLoadErrorDismissed] = useState(false);

  async function onHealthPassImageToggle(hide: boolean) {
    // Read before the await, so the request and the later comparison use the member for whom the
    // switch was pressed.
    const mcid = state.selectedMember.userId;
    metrics.trackAction(
      hide ? EDIT_HEALTH_PASS_SHOW_VACCINE_DATA_TOGGLE_OFF : EDIT_HEALTH_PASS_SHOW_VACCINE_DATA_TOGGLE_ON,
    );
    setToggle('sending');
    try {
      // The switch speaks of hiding and the service of visibility, hence the negation: hide true
      // sends visible false.
      await healthPassService.toggleDetailVisibility({ mcid, visible: !hide });
      // The member may have gone back and chosen someone else meanwhile.
      setState(({ selectedMember }) => (selectedMember.userId === mcid ? { isHealthPassVisible: !hide } : {}));
      setToggle('idle');
    } catch (error) {
      logger.error('Failed to show or hide the vaccine details', { error, remote: true });
      // isHealthPassVisible hasn't been touched at this point, so it still holds the value from
      // before the press.
      setToggle('failed');
    }
  }

  const isToggleDetailsError = toggle === 'failed';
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
    isToggling: toggle === 'sending',
    keepsPhotos: healthPassService.keepsPhotosOf(state.selectedMember.userId),
    // If both errors are present, the first close clears the toggle error and the second the load
    // error.
    onErrorClosePress: () => (isToggleDetailsError ? setToggle('idle') : setLoadErrorDismissed(true)),
    onHealthPassImageToggle,
    onImagePress: (face: HealthPass.CardFace) => capturePhotoFlowRef.current?.startPhotoCaptureFlow(face),
  };
}
