/*
 * Holds the data from which the medals are drawn: a path for each badge and a pair of colours for
 * each level. Both tables are complete records, so a new badge or level fails to compile until it
 * has an entry here.
 */
import { Engagement } from '@core/models';

const { BadgeID, BadgeLevel } = Engagement;

/** The figure on each badge, on a canvas of 100 by 100. */
export const FIGURES: Record<Engagement.BadgeID, string> = {
  [BadgeID.ACHIEVE]: 'm50 24 6 13 14 2-10 10 2 14-12-7-12 7 2-14-10-10 14-2Z',
  [BadgeID.IMPROVE_MY_SMILE]: 'M34 38h32c0 14-6 22-16 22s-16-8-16-22Z',
  [BadgeID.LEARN]: 'M50 32c-6-4-12-4-18-2v28c6-2 12-2 18 2 6-4 12-4 18-2V30c-6-2-12-2-18 2Zm0 0v28',
  [BadgeID.PARTICIPATE]:
    'M41 40a6 6 0 1 0 0-12 6 6 0 0 0 0 12Zm18 0a6 6 0 1 0 0-12 6 6 0 0 0 0 12ZM29 58c0-16 21-16 21 0 0-16 21-16 21 0Z',
  [BadgeID.STEP_UP]: 'M31 60V50h12V40h12V30h14v30Z',
  [BadgeID.TAKE_ACTION]: 'M54 24 36 48h12l-4 16 20-26H52Z',
};

/**
 * The face fills the disc; the edge colours its rim and the ribbon.
 */
export type Tone = readonly [face: string, edge: string];

/**
 * Also used for a badge named without a level.
 */
export const BASIC_TONE: Tone = ['#5B8DEF', '#2F5FC0'];

export const TONES: Record<Engagement.BadgeLevel, Tone> = {
  [BadgeLevel.BASIC]: BASIC_TONE,
  [BadgeLevel.BRONZE]: ['#C98A55', '#9A5F30'],
  [BadgeLevel.ELITE]: ['#7A5BD0', '#4F3699'],
  [BadgeLevel.GOLD]: ['#E0AE2E', '#A97D0F'],
  [BadgeLevel.INACTIVE]: ['#C9CED6', '#9AA2AE'],
  [BadgeLevel.NOVICE]: BASIC_TONE,
  [BadgeLevel.SILVER]: ['#9FAFC0', '#6C7D90'],
};
