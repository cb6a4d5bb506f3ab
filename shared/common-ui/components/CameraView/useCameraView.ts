import { useEffect, useRef, useState } from 'react';

import { PermissionCategories, requestAccessPermission } from '@core/device';
import type { CameraHandle, CapturedImage } from '@platform/camera';
import { links } from '@platform/links';

export interface CameraOptions {
  onImageCapture: (image: CapturedImage) => Promise<void> | void;
}

export function useCameraView({ onImageCapture }: CameraOptions) {
  const cameraRef = useRef<CameraHandle>(null);
  const [hasPermissions, setHasPermissions] = useState<boolean>();
  const [isCapturing, setCapturing] = useState(false);
  const [isCameraError, setCameraError] = useState(false);

  useEffect(() => {
    requestAccessPermission(PermissionCategories.CAMERA).then(setHasPermissions, () => setHasPermissions(false));
  }, []);

  const onCapturePress = async () => {
    setCapturing(true);
    try {
      if (!cameraRef.current) throw new Error('tried to take a photo without a camera');
      await onImageCapture(await cameraRef.current.capture());
    } catch {
      setCameraError(true);
    }
    setCapturing(false);
  };

  return {
    cameraRef,
    hasPermissions,
    isCameraError,
    isCapturing,
    onCameraErrorOkayPress: () => setCameraError(false),
    onCapturePress,
    onPermissionDeniedPopupSettingsPress: () => links.openAppSettings(),
  };
}
