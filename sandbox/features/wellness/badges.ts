import { Engagement } from '@core/models';
import type { BadgesResponse } from '@sdks/myhealthdashboard/services/badges/wire';

import type { Person } from '../../members';
import { rememberFor } from '../../state';
import { UNDER_WAY } from './underWay';

const { BadgeID, BadgeLevel } = Engagement;

/** The points at which each level is earned. */
const LEVELS = [
  [BadgeLevel.BRONZE, 1],
  [BadgeLevel.SILVER, 3],
  [BadgeLevel.GOLD, 6],
  [BadgeLevel.ELITE, 10],
] as const;

/** The activities that someone has finished, by the steps that they have done of their plan. */
const ACTIVITIES = [0, 2, 5];

const pointsOf = rememberFor(({ mbrUid }): Record<Engagement.BadgeID, number> => ({
  [BadgeID.ACHIEVE]: ACTIVITIES[UNDER_WAY[mbrUid]?.[1] ?? 0] ?? 0,
  [BadgeID.LEARN]: 4,
  [BadgeID.STEP_UP]: 2,
  [BadgeID.TAKE_ACTION]: 10,
  [BadgeID.PARTICIPATE]: 0,
  [BadgeID.IMPROVE_MY_SMILE]: 0,
}));

/** Gives a point, and the level that it earns. */
export function earnPoint(person: Person, badge: Engagement.BadgeID): string | undefined {
  const points = pointsOf(person);
  points[badge] += 1;
  return LEVELS.find(([, needed]) => needed === points[badge])?.[0];
}

export function getBadges({ person }: { person: Person }): BadgesResponse {
  return {
    achievements: Object.entries(pointsOf(person)).map(([achievementId, earnedPoints]) => {
      const target = LEVELS.find(([, needed]) => needed > earnedPoints);
      return {
        achievementId,
        earnedBadge: LEVELS.findLast(([, needed]) => needed <= earnedPoints)?.[0],
        earnedPoints,
        targetBadge: target?.[0],
        targetPoints: target?.[1],
      };
    }),
  };
}
