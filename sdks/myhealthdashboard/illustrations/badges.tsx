import type { ComponentType } from 'react';
import { Circle, Path } from 'react-native-svg';

import { Engagement } from '@core/models';
import { Canvas } from '@ui';

import type { IllustrationProps, IllustrationSet } from './types';

const { BadgeID, BadgeLevel } = Engagement;

/** The figure on each badge, on a canvas of 100 by 100. */
const FIGURES: Record<Engagement.BadgeID, string> = {
  [BadgeID.ACHIEVE]: 'm50 24 6 13 14 2-10 10 2 14-12-7-12 7 2-14-10-10 14-2Z',
  [BadgeID.IMPROVE_MY_SMILE]: 'M34 38h32c0 14-6 22-16 22s-16-8-16-22Z',
  [BadgeID.LEARN]: 'M50 32c-6-4-12-4-18-2v28c6-2 12-2 18 2 6-4 12-4 18-2V30c-6-2-12-2-18 2Zm0 0v28',
  [BadgeID.PARTICIPATE]:
    'M41 40a6 6 0 1 0 0-12 6 6 0 0 0 0 12Zm18 0a6 6 0 1 0 0-12 6 6 0 0 0 0 12ZM29 58c0-16 21-16 21 0 0-16 21-16 21 0Z',
  [BadgeID.STEP_UP]: 'M31 60V50h12V40h12V30h14v30Z',
  [BadgeID.TAKE_ACTION]: 'M54 24 36 48h12l-4 16 20-26H52Z',
};

type Tone = readonly [face: string, edge: string];

const BASIC_TONE: Tone = ['#5B8DEF', '#2F5FC0'];

const TONES: Record<Engagement.BadgeLevel, Tone> = {
  [BadgeLevel.BASIC]: BASIC_TONE,
  [BadgeLevel.BRONZE]: ['#C98A55', '#9A5F30'],
  [BadgeLevel.ELITE]: ['#7A5BD0', '#4F3699'],
  [BadgeLevel.GOLD]: ['#E0AE2E', '#A97D0F'],
  [BadgeLevel.INACTIVE]: ['#C9CED6', '#9AA2AE'],
  [BadgeLevel.NOVICE]: BASIC_TONE,
  [BadgeLevel.SILVER]: ['#9FAFC0', '#6C7D90'],
};

const medal = (figure: string, [face, edge]: Tone) =>
  function Medal({ style }: IllustrationProps) {
    return (
      <Canvas height={100} style={style} width={100}>
        <Path d="M32 66 24 96l14-6 12 8 12-8 14 6-8-30Z" fill={edge} />
        <Circle cx={50} cy={44} fill={face} r={36} stroke={edge} strokeWidth={4} />
        <Path d={figure} fill="#fff" stroke="#fff" strokeLinejoin="round" strokeWidth={2} />
      </Canvas>
    );
  };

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

export const badgeIllustrations = {
  ...medals,
  INCENTIVES_BADGE: IncentivesBadge,
  REWARD: Reward,
} satisfies IllustrationSet;
