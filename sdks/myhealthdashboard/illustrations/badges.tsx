/*
 * Builds the badge pictures as components, from the figures and colours kept in the medals module.
 * One factory draws every medal, and two further pictures are drawn by hand. The finished set is
 * keyed by name, which is how the rest of the illustrations look a picture up.
 */
import type { ComponentType } from 'react';
import { Circle, Path } from 'react-native-svg';

import type { Engagement } from '@core/models';
import { Canvas } from '@ui';

import { BASIC_TONE, FIGURES, type Tone, TONES } from './medals';
import type { IllustrationProps, IllustrationSet } from './types';

/**
 * Returns a new component on each call, so call it while the module loads and not during a render:
 * React would take the new function for another type and mount it afresh.
 */
const medal = (figure: string, [face, edge]: Tone) =>
  function Medal({ style }: IllustrationProps) {
    // Later shapes cover earlier ones. The ribbon starts at y 66, behind the disc that reaches
    // down to y 80, so only its tails show.
    return (
      <Canvas height={100} style={style} width={100}>
        <Path d="M32 66 24 96l14-6 12 8 12-8 14 6-8-30Z" fill={edge} />
        <Circle cx={50} cy={44} fill={face} r={36} stroke={edge} strokeWidth={4} />
        <Path d={figure} fill="#fff" stroke="#fff" strokeLinejoin="round" strokeWidth={2} />
      </Canvas>
    );
  };

/**
 * A name is the bare id or the id, an underscore and a level. Six figures with seven levels and
 * one plain picture each make 48 names.
 */
type BadgeName = Engagement.BadgeID | `${Engagement.BadgeID}_${Engagement.BadgeLevel}`;

// A badge has a picture for each level, and a plain one under its own name.
const medals = Object.fromEntries(
  Object.entries(FIGURES).flatMap(([id, figure]) => [
    [id, medal(figure, BASIC_TONE)],
    ...Object.entries(TONES).map(([level, tone]) => [`${id}_${level}`, medal(figure, tone)]),
  ]),
) as Record<BadgeName, ComponentType<IllustrationProps>>;

function Reward({ style }: IllustrationProps) {
  return (
    <Canvas height={100} style={style} width={100}>
      <Circle cx={50} cy={50} fill="#E0AE2E" r={44} />
      <Path d="M26 46h48v30H26ZM22 36h56v12H22Z" fill="#fff" />
      <Path d="M46 36h8v40h-8ZM50 36c-16-2-18-18-8-18 6 0 8 8 8 18 0-10 2-18 8-18 10 0 8 16-8 18Z" fill="#C2452D" />
    </Canvas>
  );
}

function IncentivesBadge({ style }: IllustrationProps) {
  return (
    <Canvas height={88} style={style} width={100}>
      <Circle cx={50} cy={44} fill="#3C9A5F" r={40} stroke="#24703F" strokeWidth={4} />
      <Path d="M60 32c-3-5-20-6-20 3 0 10 21 6 21 17 0 10-19 9-23 2M50 22v44" stroke="#fff" strokeWidth={5} />
    </Canvas>
  );
}

/**
 * The check with satisfies keeps the literal keys, which a plain annotation would widen to string.
 */
export const badgeIllustrations = {
  ...medals,
  INCENTIVES_BADGE: IncentivesBadge,
  REWARD: Reward,
} satisfies IllustrationSet;
