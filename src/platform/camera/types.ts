import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CapturedImage {
  uri: string;
  width: number;
  height: number;
}

export interface CameraHandle {
  /** Rejects while the camera is not ready. */
  capture(): Promise<CapturedImage>;
}

/** A live preview of the back camera. Mount it only with the camera permission. */
export interface CameraProps {
  ref?: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
