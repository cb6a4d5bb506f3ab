import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';

import type { CameraProps } from './types';
import { useWarmUp } from './useWarmUp';

export type * from './types';

export function Camera({ ref, ...props }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const { onReady, untilReady } = useWarmUp();
  useImperativeHandle(ref, () => ({
    async capture() {
      await untilReady();
      const picture = await camera.current?.takePictureAsync();
      if (!picture) throw new Error('The camera is not ready');
      return { uri: picture.uri, width: picture.width, height: picture.height };
    },
  }));

  return <CameraView {...props} ref={camera} facing="back" onCameraReady={onReady} />;
}
