/*
 * Works out, for each badge record, which levels are done, which one is under way, and which
 * picture belongs to it.
 */
import { Engagement } from '@core/models';
import { isOfEnumType } from '@core/utils';

import type { BadgeContent } from '../../content/badges';
import type { BadgeRecord } from '../../services/badges/types';

const { BadgeID, BadgeLevel, BadgeStatus } = Engagement;

/** Only these have a picture. */
const isBadgeId = isOfEnumType(BadgeID);

type Progress = Pick<BadgeRecord, 'earnedBadge' | 'id' | 'progressLevel' | 'targetBadge'>;

/** Joins the texts of each badge's levels with how far the member has come. */
export function getBadgeContent(entries: readonly BadgeContent[], records: readonly Progress[]) {
  return records.map((record) => {
    const { earnedBadge, id, progressLevel, targetBadge } = record;
    const entry = entries.find((candidate) => candidate.id === id);
    const isInactive = progressLevel === BadgeLevel.INACTIVE;
    // Belongs to one record. `statusOf` changes it, so it must run once for each level, from
    // lowest to highest.
    let hasPassedEarned = false;

    const statusOf = (code: Engagement.BadgeLevel) => {
      // With SILVER earned, BRONZE and SILVER are completed; SILVER sets the mark, so GOLD is next
      // compared with the target.
      if (earnedBadge && !hasPassedEarned) {
        hasPassedEarned = earnedBadge === code;
        return BadgeStatus.COMPLETED;
      }
      return code === targetBadge && !isInactive ? BadgeStatus.INPROGRESS : undefined;
    };
    const name = isInactive ? `${id}_${BadgeLevel.INACTIVE}` : id;
    return {
      badges: (entry?.badges ?? []).map((level) => {
        const status = statusOf(level.code);
        // A level without a status gets the inactive code, which selects its inactive picture.
        return { ...level, id, progressLevel: status ? level.code : BadgeLevel.INACTIVE, status };
      }),
      id: entry?.id ?? '',
      illustrationName: isBadgeId(id) ? name : undefined,
      title: entry?.title ?? '',
    };
  });
}
