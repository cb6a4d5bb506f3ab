import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';

import type { LottieProps } from './types';

export type * from './types';

export function Lottie({ ref, source, loop = true, onAnimationFinish, ...props }: LottieProps) {
  const player = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    reset: () => player.current?.reset(),
  }));

  return (
    <LottieView
      {...props}
      ref={player}
      source={source as AnimationObject}
      loop={loop}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onAnimationFinish?.();
      }}
    />
  );
}
