import { Circle, Path, Rect } from 'react-native-svg';

import { Canvas } from '@ui';

import type { IllustrationProps, IllustrationSet } from './types';

/** In place of a picture that an item lacks. */
function NoImage({ style }: IllustrationProps) {
  return (
    <Canvas height={86} style={style} width={114}>
      <Rect fill="#E3ECF5" height={86} width={114} />
      <Circle cx={80} cy={26} fill="#B8CDE2" r={9} />
      <Path d="m0 74 32-34 24 24 16-14 42 36H0Z" fill="#B8CDE2" />
    </Canvas>
  );
}

export const newsIllustrations = { NO_IMAGE: NoImage } satisfies IllustrationSet;
