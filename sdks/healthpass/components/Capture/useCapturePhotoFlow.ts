/*
 * Holds the state of a photo capture: the stage, the face and the cropped image. A flow starts at
 * the permission or the camera, goes on to the review, and returns to the camera on a retake or
 * ends without a stage. Each of those moves except the step into review goes through moveTo, which
 * also lets go of the current image.
 */
import { useEffect, useState } from 'react';

import { HealthPass } from '@core/models';
import { files } from '@platform/files';
import { CAMERA_FRAME } from '@ui';

import { useHealthPassContext } from '../../HealthPassContext';
import { usePermissionModalStorage } from '../../hooks/usePermissionModalStorage';
import { HEALTH_PASS_TAGS } from '../../tags';
import { cropHealthPassImage } from './photo';

export enum FlowStage {
  CAMERA = 'CAMERA',
  PERMISSION = 'PERMISSION',
  REVIEW = 'REVIEW',
}

const { YOUR_PERMISSION_AGREE_BUTTON, YOUR_PERMISSION_CANCEL_BUTTON } = HEALTH_PASS_TAGS.ACTIONS;

/** No photo of the card stays on the device. One that cannot be removed lies in the cache, which the system empties. */
const discard = (uri: string) => void files.remove(uri).catch(() => undefined);

export function useCapturePhotoFlow() {
  const { metrics } = useHealthPassContext();
  const { hasUserAcceptedPermissionModal } = usePermissionModalStorage();
  const [stage, setStage] = useState<FlowStage>();
  const [cardFace, setCardFace] = useState(HealthPass.CardFace.FRONT);
  const [imageUri, setImageUri] = useState<string>();
  // The cleanup runs when the uri changes or the component unmounts, so replacing or clearing
  // imageUri is what deletes the cropped file.
  useEffect(() => (imageUri ? () => discard(imageUri) : undefined), [imageUri]);

  // Called without an argument it closes the flow.
  const moveTo = (next?: FlowStage) => {
    setStage(next);
    setImageUri(undefined);
  };

  return {
    cardFace,
    closePermissionModal: (accepted: boolean) => {
      metrics.trackAction(accepted ? YOUR_PERMISSION_AGREE_BUTTON : YOUR_PERMISSION_CANCEL_BUTTON);
      moveTo(accepted ? FlowStage.CAMERA : undefined);
    },
    imageUri,
    onClosePress: () => moveTo(),
    onImageCapture: async (image: { uri: string }) => {
      // The uncropped photo is removed whether or not the crop succeeds. If the crop fails, the
      // error goes to the caller and the stage stays as it was.
      setImageUri(await cropHealthPassImage(CAMERA_FRAME, image).finally(() => discard(image.uri)));
      // The member may have closed the camera meanwhile.
      setStage((current) => current && FlowStage.REVIEW);
    },
    onImageUploadComplete: () => moveTo(),
    onRetakePhotoPress: () => moveTo(FlowStage.CAMERA),
    stage,
    startPhotoCaptureFlow: (face: HealthPass.CardFace) => {
      // Set before the stored answer is read, so the face is right by the time a stage appears.
      setCardFace(face);
      // If the stored answer cannot be read, the member is asked again rather than taken to have
      // agreed.
      hasUserAcceptedPermissionModal().then(
        (hasAccepted) => moveTo(hasAccepted ? FlowStage.CAMERA : FlowStage.PERMISSION),
        () => moveTo(FlowStage.PERMISSION),
      );
    },
  };
}
