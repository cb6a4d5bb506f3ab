/*
 * Draws the chatbot's pictures as vector shapes and hands them out by asset name.
 * getChatbotImageSource looks the component up in a table and renders it with the style of the
 * caller, if there is one.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';

import { Canvas } from '@ui';

export enum ChatbotImageAsset {
  BLOB = 'BLOB',
  WELCOME_BACKGROUND = 'WELCOME_BACKGROUND',
  WELCOME_ICON = 'WELCOME_ICON',
}

interface PictureProps {
  style?: StyleProp<ViewStyle>;
}

const WHITE = '#FFFFFF';
const NAVY = '#003389';
const MINT = '#BFF5E4';

/** Soft shapes that keep the plain background from looking empty. */
const Blobs = ({ style }: PictureProps) => (
  <Canvas height={700} style={style} width={375}>
    <Path
      d="M250-40c70 10 160 30 170 120s-60 150-130 130-50-90-110-120 0-140 70-130z"
      fill={WHITE}
      fillOpacity={0.07}
    />
    <Path d="M-50 330c60-40 150-20 160 60s-50 90-40 160-110 60-150-10-30-170 30-210z" fill={WHITE} fillOpacity={0.06} />
    <Path d="M250 520c50-30 140-20 160 50s-20 150-110 140-120-150-50-190z" fill={WHITE} fillOpacity={0.07} />
  </Canvas>
);

/**
 * Starts at the origin, 120 wide and 64 high with corners of radius 22, and a tail at the lower
 * left that reaches down to y 76. Greeting uses it twice. The second is mirrored by scale(-1 1),
 * which turns x into 286 - x, so it spans 166 to 286 and its tail points to the right. The face is
 * painted after both and covers their inner corners.
 */
const bubble = 'M0 22a22 22 0 0 1 22-22h76a22 22 0 0 1 22 22v20a22 22 0 0 1-22 22H22L4 76q3-9 1-16a22 22 0 0 1-5-14z';

/** The assistant's face between a question and its answer. */
const Greeting = ({ style }: PictureProps) => (
  <Canvas height={220} style={style} width={300}>
    <Circle cx={150} cy={110} fill={WHITE} fillOpacity={0.12} r={106} />
    <Path d={bubble} fill={MINT} transform="translate(14 18)" />
    <Path d="M38 42h70M38 60h46" stroke={NAVY} strokeOpacity={0.5} strokeWidth={7} />
    <Path d={bubble} fill={WHITE} fillOpacity={0.9} transform="translate(286 136) scale(-1 1)" />
    <Path d="M192 160h66M192 178h42" stroke={NAVY} strokeOpacity={0.5} strokeWidth={7} />
    <Rect fill={WHITE} height={104} rx={32} width={104} x={98} y={66} />
    <Circle cx={133} cy={106} fill={NAVY} r={7} />
    <Circle cx={167} cy={106} fill={NAVY} r={7} />
    <Path d="M124 137h14l6-10 10 20 6-10h16" stroke={NAVY} strokeWidth={6} />
  </Canvas>
);

/**
 * Two assets share the same shapes, so a change to Blobs shows in both.
 */
const pictures = {
  [ChatbotImageAsset.BLOB]: Blobs,
  [ChatbotImageAsset.WELCOME_BACKGROUND]: Blobs,
  [ChatbotImageAsset.WELCOME_ICON]: Greeting,
};

export function getChatbotImageSource(asset: ChatbotImageAsset, props?: PictureProps) {
  const Picture = pictures[asset];
  return <Picture {...props} />;
}
