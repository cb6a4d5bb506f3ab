import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CapturedImage {
  uri: string;
  width: number;
  height: number;
}

export interface CameraHandle {
  /** Waits a moment for a camera that is starting, and rejects if it does not. */
  capture(): Promise<CapturedImage>;
}

/** A live preview of the back camera. Mount it only with the camera permission. */
export interface CameraProps {
  ref?: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
