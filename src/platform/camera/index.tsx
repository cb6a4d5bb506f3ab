import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '../images';
import type { CameraProps } from './types';
import { useWarmUp } from './useWarmUp';
import { visiblePart } from './visiblePart';

export type * from './types';

export function Camera({ ref, style, testID }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const view = useRef({ height: 0, width: 0 });
  const { onReady, untilReady } = useWarmUp();
  useImperativeHandle(ref, () => ({
    async capture() {
      await untilReady();
      const picture = await camera.current?.takePictureAsync();
      if (!picture) throw new Error('The camera is not ready');
      const { height, uri, width } = picture;
      const part = visiblePart(picture, view.current);
      // iOS has cut the picture already, give or take a pixel.
      if (width - part.width < 2 && height - part.height < 2) return { uri, width, height };
      return { uri: await images.crop(uri, part, 1), width: part.width, height: part.height };
    },
  }));

  return (
    <View
      onLayout={({ nativeEvent }) => {
        view.current = nativeEvent.layout;
      }}
      style={style}
      testID={testID}
    >
      <CameraView ref={camera} facing="back" onCameraReady={onReady} style={StyleSheet.absoluteFill} />
    </View>
  );
}
