import { Animated } from 'react-native';

import { simulatedDevice } from './browser/simulatedDevice';

export const hasNativeDriver = false;

/** A phone whose animations are turned off ends each one at its first frame. */
export function prepareAnimations(): void {
  if (simulatedDevice().animations) return;
  const { timing } = Animated;
  const atOnce: typeof timing = (value, config) => timing(value, { ...config, delay: 0, duration: 1 });
  Object.assign(Animated, { timing: atOnce });
}
