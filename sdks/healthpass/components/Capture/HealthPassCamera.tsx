/*
 * Wraps the shared camera view for one face of the card, adding its title, helper text and
 * analytics. The photo itself is not touched here: closing and capturing pass straight through to
 * the flow.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { HealthPass } from '@core/models';
import { CameraView } from '@ui';

import { useHealthPassContext } from '../../HealthPassContext';
import { sideOf } from '../../services/types';
import { HEALTH_PASS_TAGS } from '../../tags';

const { ACTIONS, STATES } = HEALTH_PASS_TAGS;

interface HealthPassCameraProps {
  cardFace: HealthPass.CardFace;
  onClosePress: () => void;
  onImageCapture: (image: { uri: string }) => Promise<void>;
}

/**
 * The rest parameter hands on onClosePress and onImageCapture under the names CameraView expects,
 * so renaming either prop breaks the link.
 */
export function HealthPassCamera({ cardFace, ...handlers }: HealthPassCameraProps) {
  const { content, logger, metrics } = useHealthPassContext();
  useAnalyticsOnFocus({
    tag: cardFace === HealthPass.CardFace.FRONT ? STATES.FRONT_OF_CARD_PHOTO : STATES.BACK_OF_CARD_PHOTO,
  });

  // Only records the failure. The camera stays open, and dismissing the error is tracked
  // separately.
  const onCaptureError = (error: unknown) => {
    metrics.trackState(STATES.CAMERA_ERROR_MODAL);
    logger.error(`Failed to capture the image: ${String(error)}`);
  };

  return (
    <CameraView
      {...handlers}
      helperText={content.camera.helperText}
      onCaptureError={onCaptureError}
      onCaptureErrorDismiss={() => metrics.trackAction(ACTIONS.CAMERA_ERROR_MODAL_CANCEL_BUTTON)}
      onPermissionDenied={() => metrics.trackAction(ACTIONS.ACCESS_CAMERA_DONT_ALLOW_BUTTON)}
      title={content.camera[sideOf(cardFace)]}
    />
  );
}
