import { Circle, Path, Rect } from 'react-native-svg';

import { Canvas } from '@ui';

import type { IllustrationProps, IllustrationSet } from './types';

/** A leaflet about health, for what has no picture of its own. */
function NoImage({ style }: IllustrationProps) {
  // The leaflet is centred: 35 units remain on either side and 13 above and below. Both circles
  // run over the edges of the canvas on purpose of the corner effect.
  return (
    <Canvas height={86} style={style} width={114}>
      <Rect fill="#efe6f5" height={86} width={114} />
      <Circle cx={96} cy={14} fill="#ddc9ea" r={30} />
      <Circle cx={14} cy={80} fill="#ddc9ea" r={24} />
      <Rect fill="#fff" height={60} rx={4} width={44} x={35} y={13} />
      <Path d="M57 43c-9-6-13-10-13-15 0-4 3-6 6-6s5 1 7 4c2-3 4-4 7-4s6 2 6 6c0 5-4 9-13 15Z" fill="#7a2ba3" />
      <Path d="M43 52h28M43 59h28M43 66h17" stroke="#c9a6dd" strokeWidth={3} />
    </Canvas>
  );
}

export const newsIllustrations = { NO_IMAGE: NoImage } satisfies IllustrationSet;
