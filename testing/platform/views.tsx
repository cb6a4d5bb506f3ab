/*
 * Puts ordinary React Native views in place of the native ones, so a test can find them by test ID
 * and act on them. The camera and the map also answer the calls made through their ref, while the
 * others leave the ref out.
 */
import { useImperativeHandle } from 'react';
import { Pressable, View, type ViewProps } from 'react-native';

import type { CameraProps } from '@platform/camera';
import type { MapProps } from '@platform/map';

/** A plain view that keeps the props, so a test can read them and fire their events. */
const standIn =
  (defaultTestID: string) =>
  ({ ref: _ref, ...props }: ViewProps & { ref?: unknown }) => (
    <View {...props} testID={props.testID ?? defaultTestID} />
  );

function Camera({ ref, testID = 'camera' }: CameraProps) {
  useImperativeHandle(ref, () => ({
    capture: async () => ({ uri: 'file:///cache/photo.jpg', width: 1000, height: 1000 }),
  }));
  return <View testID={testID} />;
}

function PlatformMap({ ref, markers, testID = 'map', ...props }: MapProps) {
  // Reports the target region at once as the finished one, so code waiting for the animation's end
  // goes on without a timer.
  useImperativeHandle(ref, () => ({ animateToRegion: (region) => props.onRegionChangeComplete?.(region, {}) }));
  return (
    <View {...props} testID={testID}>
      {markers.map(({ key, label, content, ...marker }) => (
        <Pressable key={key} role="button" aria-label={label} testID={marker.testID} onPress={marker.onPress}>
          {content}
        </Pressable>
      ))}
    </View>
  );
}

/**
 * These factories return each module's exports, in the same form as `serviceFakes`.
 */
export const viewFakes: Record<string, () => object> = {
  camera: () => ({ Camera }),
  map: () => ({ PlatformMap }),
  pdf: () => ({ PdfView: standIn('pdf') }),
  video: () => ({ Video: standIn('video') }),
  lottie: () => ({ Lottie: standIn('lottie') }),
  webview: () => ({ WebView: standIn('webview') }),
};
