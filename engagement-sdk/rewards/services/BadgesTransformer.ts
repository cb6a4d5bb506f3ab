/*
 * Merges the achievements of a badges answer with the editors' categories into display data:
 * image, labels and progress. Achievements are first converted one by one, then put in the order
 * of the categories. A separate filter drops those whose feature is not enabled; it works on the
 * finished model, so it can run again after a change of features without a new request.
 */
import { Engagement as Model } from '@core/models';

import type { BadgesAnswer } from '../../clients/RewardsApi';
import { EngagementFeatures } from '../../contract';
import { AbstractResource } from '../../core/AbstractResource';
import { getEngagement } from '../../core/Engagement';
import type { BadgeCategoryEntry, BadgesCmsContent } from '../../documents/types/rewards';
import type { Achievement, BadgesModel } from '../types';

type WireAchievement = NonNullable<BadgesAnswer['achievements']>[number];

/** Joins what the member has achieved with what the editors say about it. */
export class BadgesTransformer extends AbstractResource {
  /** In the editors' order. */
  transformBadgesModel({ achievements }: BadgesAnswer, content: BadgesCmsContent): BadgesModel {
    const found = (achievements ?? this.warn('dCSAchievements undefined in BadgesTransformer') ?? []).map((entry) =>
      this.transformerAchievement(entry, content),
    );
    // A category without an achievement yields an empty array, which flatMap drops. If an id
    // occurs twice, the first entry wins.
    return {
      achievements: content.categories.flatMap(
        ({ code }) => found.find(({ achievementId }) => achievementId.toUpperCase() === code.toUpperCase()) ?? [],
      ),
    };
  }

  private transformerAchievement(entry: WireAchievement, content: BadgesCmsContent): Achievement {
    const { achievementId, earnedBadge = '', earnedPoints = 0, targetBadge = '', targetPoints } = entry;
    // The id is upper-cased but the code is not, so codes in the content have to be in upper case.
    // An achievement without a category makes the whole transformation throw, not just its own
    // entry.
    const category = content.categories.find(({ code }) => code === achievementId.toUpperCase());
    if (!category) throw new Error('missing content for badge');

    const badgeOf = (badgeCode: string) => category.badges.find(({ code }) => code === badgeCode.toUpperCase());
    const target = badgeOf(targetBadge);
    // After the last badge there is no target.
    const completed = earnedPoints >= (targetPoints || 1);
    // Completed and in progress can hold together: 50 of 50 points makes both true. Without a
    // target the threshold is 1, so a single point completes.
    const inProgress = earnedPoints > 0;
    const open = inProgress ? target : undefined;
    // Completed takes the earned badge, started takes the target, and not started takes the
    // inactive image, which also steps in when the badge is not found.
    const image = (completed ? badgeOf(earnedBadge) : open)?.image ?? category.imageInactive;
    const nextLevel = inProgress ? target?.title.toUpperCase() : content.notStarted;
    return {
      achievementId,
      completed,
      description: category.description,
      imageUrl: getEngagement().config.getImage(image),
      inProgress,
      nextLevelLabel: (completed ? content.completed : nextLevel) ?? '',
      progressLabel: this.getProgress(entry, category),
      progressPercentage: targetPoints ? (earnedPoints / targetPoints) * 100 : Number(completed) * 100,
      title: category.title,
    };
  }

  private getProgress(
    { earnedPoints = 0, targetPoints }: WireAchievement,
    { tasksNotes = '' }: BadgeCategoryEntry,
  ): string {
    // With 30 of 50 points and the note "steps" this gives "30/50 steps", and without a target "30
    // steps". Without a note, trim removes the blank at the end.
    return `${targetPoints ? `${earnedPoints}/${targetPoints}` : earnedPoints} ${tasksNotes}`.trim();
  }
}

const gates: Partial<Record<string, EngagementFeatures>> = {
  [Model.BadgeID.IMPROVE_MY_SMILE]: EngagementFeatures.DENTAL_HEALTH_ASSESSMENT_BADGES,
};

/** Without the categories that are switched off for the member. */
export const filterBadges = ({ achievements }: BadgesModel, enabledFeatures: ReadonlySet<string>): BadgesModel => ({
  achievements: achievements.filter(({ achievementId }) => {
    // An id without a gate passes whatever the features are.
    const feature = gates[achievementId];
    return !feature || enabledFeatures.has(feature);
  }),
});
