/*
 * Shows whichever step of the photo capture is current, while useCapturePhotoFlow decides the step
 * and owns the photo. A parent starts the flow through the ref and gets no report back; results
 * reach it through the shared context.
 */
import { type Ref, useImperativeHandle } from 'react';

import type { HealthPass } from '@core/models';
import { FullScreenModal } from '@ui';

import { useHealthPassContext } from '../../HealthPassContext';
import { sideOf } from '../../services/types';
import { HealthPassCamera } from './HealthPassCamera';
import { PermissionsModal } from './PermissionsModal';
import { ReviewYourPhoto } from './ReviewYourPhoto';
import { FlowStage, useCapturePhotoFlow } from './useCapturePhotoFlow';

export interface CapturePhotoFlowHandle {
  startPhotoCaptureFlow: (face: HealthPass.CardFace) => void;
}

/** Takes one face from the member's agreement through camera and review to the upload. */
export function CapturePhotoFlow({ ref }: { ref: Ref<CapturePhotoFlowHandle> }) {
  const { content, theme } = useHealthPassContext();
  // What is left in review are the two callbacks for a finished upload and a retake, which go to
  // the review unchanged.
  const {
    cardFace,
    closePermissionModal,
    imageUri,
    onClosePress,
    onImageCapture,
    stage,
    startPhotoCaptureFlow,
    ...review
  } = useCapturePhotoFlow();
  useImperativeHandle(ref, () => ({ startPhotoCaptureFlow }));

  // Without a stage the flow is closed, yet the component stays mounted so that its ref can start
  // the next one.
  if (!stage) return null;
  if (stage === FlowStage.PERMISSION) return <PermissionsModal closeModal={closePermissionModal} />;
  // Camera and review share one modal, so moving between them does not close it. If the stage is
  // REVIEW but there is no image, the camera is shown.
  return (
    <FullScreenModal
      backgroundColor={theme.colorScheme.white}
      edgeToEdge={stage === FlowStage.CAMERA}
      label={content.camera[sideOf(cardFace)]}
      onRequestClose={onClosePress}
    >
      {stage === FlowStage.REVIEW && imageUri ? (
        <ReviewYourPhoto {...review} cardFace={cardFace} imageUri={imageUri} onClosePress={onClosePress} />
      ) : (
        <HealthPassCamera cardFace={cardFace} onClosePress={onClosePress} onImageCapture={onImageCapture} />
      )}
    </FullScreenModal>
  );
}
