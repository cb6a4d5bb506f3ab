import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ColorFilter {
  /** A layer's name, or the names down to one of its shapes joined by dots. */
  keypath: string;
  color: string;
}

export interface LottieHandle {
  play(): void;
  pause(): void;
  reset(): void;
}

export interface LottieProps {
  ref?: Ref<LottieHandle>;
  /** An animation in the Lottie JSON format. */
  source: object;
  autoPlay?: boolean;
  loop?: boolean;
  colorFilters?: ColorFilter[];
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
