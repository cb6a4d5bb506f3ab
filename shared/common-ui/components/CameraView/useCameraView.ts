/*
 * Asks for camera permission on mount and runs the capture, keeping the state that the view draws
 * from. The view must attach `cameraRef` to its camera before a capture can succeed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { openAppSettings, PermissionCategories, requestAccessPermission } from '@core/device';
import type { CameraHandle, CapturedImage } from '@platform/camera';

export interface CameraOptions {
  onCaptureError?: (error: unknown) => void;
  onCaptureErrorDismiss?: () => void;
  onPermissionDenied?: () => void;
  /**
   * May return a promise: capturing lasts until it settles, and a rejection is treated like a
   * failed photo.
   */
  onImageCapture: (image: CapturedImage) => Promise<void> | void;
}

export function useCameraView({
  onCaptureError,
  onCaptureErrorDismiss,
  onImageCapture,
  onPermissionDenied,
}: CameraOptions) {
  const cameraRef = useRef<CameraHandle>(null);
  // `undefined` until the permission request is answered.
  const [hasPermissions, setHasPermissions] = useState<boolean>();
  const [isCapturing, setCapturing] = useState(false);
  const [isCameraError, setCameraError] = useState(false);

  // An effect event sees the latest `onPermissionDenied`, so the effect below can keep its empty
  // dependency list and not ask again when the callback changes.
  const onPermissionAnswer = useEffectEvent((isGranted: boolean) => {
    if (!isGranted) onPermissionDenied?.();
    setHasPermissions(isGranted);
  });
  useEffect(() => {
    void requestAccessPermission(PermissionCategories.CAMERA).then((isGranted) => onPermissionAnswer(isGranted));
  }, []);

  const onCapturePress = async () => {
    setCapturing(true);
    try {
      // The ref is null until the camera is mounted, so an early press ends in the error popup.
      if (!cameraRef.current) throw new Error('tried to take a photo without a camera');
      await onImageCapture(await cameraRef.current.capture());
    } catch (error) {
      onCaptureError?.(error);
      setCameraError(true);
    }
    // Reached after a handled error too, because the `catch` does not rethrow; this enables the
    // button again.
    setCapturing(false);
  };

  return {
    cameraRef,
    hasPermissions,
    isCameraError,
    isCapturing,
    onCameraErrorOkayPress: () => {
      onCaptureErrorDismiss?.();
      setCameraError(false);
    },
    onCapturePress,
    onPermissionDeniedPopupSettingsPress: openAppSettings,
  };
}
