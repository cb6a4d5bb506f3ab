import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';

import { Canvas } from '@ui';

import { useProviderFinderContextOnly } from './ProviderFinderContext';

export const providerFinderIllustration = {
  CALENDAR: 'CALENDAR',
  CARD_FEMALE: 'CARD_FEMALE',
  CARD_GENERIC: 'CARD_GENERIC',
  CARD_MALE: 'CARD_MALE',
} as const;

export type ProviderFinderIllustration = keyof typeof providerFinderIllustration;

export interface IllustrationProps {
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

function Calendar({ color, style }: IllustrationProps) {
  const { primary, white } = useProviderFinderContextOnly().theme.colorScheme;
  const stroke = color ?? primary;
  return (
    <Canvas height={64} style={style} width={64}>
      <Rect fill={white} height={46} rx={7} stroke={stroke} strokeWidth={3} width={52} x={6} y={11} />
      <Path d="M6 24h52M20 5v12M44 5v12" stroke={stroke} strokeWidth={3} />
      <Path d="m22 40 7 7 14-15" stroke={stroke} strokeWidth={4} />
    </Canvas>
  );
}

const HAIR = {
  CARD_FEMALE: 'M19 38c-3-28 29-28 26 0h-8l2-9H25l2 9Z',
  CARD_GENERIC: undefined,
  CARD_MALE: 'M21 26c-1-16 23-16 22 0l-3-4H24l-3 4Z',
};

/** Head and shoulders, for a provider without a photo. */
const portrait = (name: keyof typeof HAIR) =>
  function Portrait({ color, style }: IllustrationProps) {
    const { lightestGray, primary, white } = useProviderFinderContextOnly().theme.colorScheme;
    const fill = color ?? primary;
    return (
      <Canvas height={64} style={style} width={64}>
        <Circle cx={32} cy={32} fill={lightestGray} r={32} />
        {HAIR[name] ? <Path d={HAIR[name]} fill={fill} /> : null}
        <Path d="M12 57c2-12 10-16 20-16s18 4 20 16a32 32 0 0 1-40 0Z" fill={fill} />
        <Circle cx={32} cy={27} fill={white} r={9} stroke={fill} strokeWidth={2} />
      </Canvas>
    );
  };

const drawings: Record<ProviderFinderIllustration, ComponentType<IllustrationProps>> = {
  CALENDAR: Calendar,
  CARD_FEMALE: portrait('CARD_FEMALE'),
  CARD_GENERIC: portrait('CARD_GENERIC'),
  CARD_MALE: portrait('CARD_MALE'),
};

export const getProviderFinderIllustrationSource = (name: ProviderFinderIllustration) => drawings[name];

export function getIllustration(name: ProviderFinderIllustration, props?: IllustrationProps) {
  const Drawing = getProviderFinderIllustrationSource(name);
  return <Drawing {...props} />;
}
