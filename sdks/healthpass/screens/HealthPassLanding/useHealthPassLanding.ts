/*
 * Gathers what the landing screen needs: the loaded pass, the feature switches, and the handlers
 * for adding a photo and opening health records. It also reports the view when the screen gains
 * focus.
 */
import { useRef } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import type { HealthPass } from '@core/models';
import { AppUrl } from '@core/models';

import type { CapturePhotoFlowHandle } from '../../components/Capture/CapturePhotoFlow';
import { HealthPassFeatures } from '../../contract';
import { useHealthPassContext } from '../../HealthPassContext';
import { useHealthPass } from '../../hooks/useHealthPass';
import { useSelfReportEnabled } from '../../hooks/useSelfReportEnabled';
import { HEALTH_PASS_TAGS } from '../../tags';

export function useHealthPassLanding() {
  const {
    content: { healthPassLanding: content },
    features,
    metrics,
    navigationHandler,
    styles: { healthPassLanding: styles },
  } = useHealthPassContext();
  const { hasLoadFailed, healthPass, isLoading, refresh } = useHealthPass();
  const selfReportEnabled = useSelfReportEnabled();
  const captureFlow = useRef<CapturePhotoFlowHandle>(null);
  useAnalyticsOnFocus({ tag: HEALTH_PASS_TAGS.STATES.VIEW_LANDING });

  // The ref is null while the capture flow is not mounted, as with self-reporting off; the call
  // then does nothing.
  const addPhoto = (face: HealthPass.CardFace) => captureFlow.current?.startPhotoCaptureFlow(face);
  const openHealthRecords = () => {
    metrics.trackAction(HEALTH_PASS_TAGS.ACTIONS.LANDING_MHR_LINK);
    navigationHandler.linkTo({ action: AppUrl.MY_HEALTH_RECORDS });
  };
  // The feature being on is not enough: the host must also be able to open the link. Otherwise
  // onHealthRecordsPress is undefined, which the screen takes as the sign to leave the link out.
  const hasHealthRecords =
    features.isEnabled(HealthPassFeatures.MY_HEALTH_RECORDS) && navigationHandler.canLinkTo(AppUrl.MY_HEALTH_RECORDS);

  return {
    addPhoto,
    captureFlow,
    content,
    hasDependents: features.isEnabled(HealthPassFeatures.HEALTHPASS_DEPENDENTS),
    hasLoadFailed,
    healthPass,
    isLoading,
    onHealthRecordsPress: hasHealthRecords ? openHealthRecords : undefined,
    refresh,
    selfReportEnabled,
    styles,
  };
}
