import type { AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { afterPaint } from '../firstPaint';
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
    const play = ({ default: lottie }: typeof import('lottie-web/build/player/lottie_light')) => {
      if (!isWanted || !container.current) return;
      const animation = lottie.loadAnimation({
        container: container.current,
        animationData: recolor(source, JSON.parse(filters), toRgb),
        autoplay: autoPlay,
        loop,
      });
      animation.addEventListener('complete', () => onFinish());
      player.current = animation;
    };
    // The player is large, so it loads once the screen has been painted. Without it the animation counts as played.
    afterPaint(() => isWanted && import('lottie-web/build/player/lottie_light').then(play, () => onFinish()));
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
