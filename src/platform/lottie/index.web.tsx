import type { AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { recolor } from './recolor';
import type { LottieProps } from './types';

function toRgb(color: string): number[] {
  const context = new OffscreenCanvas(1, 1).getContext('2d');
  if (!context) return [0, 0, 0, 1];
  context.fillStyle = color;
  context.fillRect(0, 0, 1, 1);
  return Array.from(context.getImageData(0, 0, 1, 1).data, (channel) => channel / 255);
}

export function Lottie(props: LottieProps) {
  const { ref, source, autoPlay = false, loop = true, colorFilters = [], onAnimationFinish, style, testID } = props;
  const container = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(null);
  const onFinish = useEffectEvent(() => onAnimationFinish?.());
  // As text, so that an equal list in a new array does not restart the animation.
  const filters = JSON.stringify(colorFilters);

  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    reset: () => player.current?.stop(),
  }));

  useEffect(() => {
    let isWanted = true;
    // The player is large, so no screen waits for it. Without it the animation counts as played.
    import('lottie-web/build/player/lottie_light').then(
      ({ default: lottie }) => {
        if (!isWanted || !container.current) return;
        const animation = lottie.loadAnimation({
          container: container.current,
          animationData: recolor(source, JSON.parse(filters), toRgb),
          autoplay: autoPlay,
          loop,
        });
        animation.addEventListener('complete', () => onFinish());
        player.current = animation;
      },
      () => onFinish(),
    );
    return () => {
      isWanted = false;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, filters, autoPlay, loop]);

  return (
    <View style={style} testID={testID}>
      <div ref={container} aria-hidden style={{ position: 'absolute', inset: 0, display: 'flex' }} />
    </View>
  );
}
