import { Engagement as Model } from '@core/models';

import type { ActivityUpdateAnswer } from '../clients/ActionPlansApi';
import type { Engagement } from '../core/Engagement';
import { sprintf } from '../utils/sprintf';

interface RewardDrawerBadge {
  icon: string;
  subtitle: string;
  title: string;
}

export interface RewardDrawerData {
  badge?: RewardDrawerBadge;
  points?: number;
}

/** The badge of a category, which is by default the one for finished activities. */
export async function transformBadge(
  engagement: Engagement,
  code: string,
  category: string = Model.BadgeID.ACHIEVE,
): Promise<RewardDrawerBadge | undefined> {
  const content = await engagement.services
    .getValue()
    .badgesContentService.getContent()
    .catch(() => undefined);
  const found = content?.categories.find((candidate) => candidate.code === category);
  if (!found) return undefined;
  const badge = found.badges.find((candidate) => candidate.code === code);
  const { badgeSubtitle, badgeTitle } = engagement.content.getValue().rewards.earnRewards;
  return {
    icon: badge?.image ? engagement.config.getImage(badge.image) : '',
    subtitle: badgeSubtitle,
    title: sprintf(badgeTitle, badge?.title ?? '', found.tasksNotes ?? '').trim(),
  };
}

/** What an answer says that the member has earned; nothing when there is nothing. */
export async function transformRewardResponse(
  engagement: Engagement,
  { earnedBadge, earnedPoints }: ActivityUpdateAnswer,
): Promise<RewardDrawerData | undefined> {
  if (!earnedBadge && !earnedPoints) return undefined;
  const badge = earnedBadge ? await transformBadge(engagement, earnedBadge) : undefined;
  // A badge without its texts has nothing to show.
  return badge || earnedPoints ? { badge, points: earnedPoints } : undefined;
}
