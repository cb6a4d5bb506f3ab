/*
 * Joins the member's achievements with the badge texts from the app's content. Each achievement is
 * looked up by id, and those without an entry drop out of the list. Level, percentage and status
 * label are derived here, so that screens need not work them out from the points.
 */
import { Engagement } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import type { DashboardServiceContext } from '../serviceContext';
import type { BadgeRecord } from './types';
import type { AchievementDTO, BadgesResponse } from './wire';

const { BASIC, INACTIVE } = Engagement.BadgeLevel;

export class BadgesAdapter extends AbstractAdapter<DashboardServiceContext> {
  /** A badge without texts in the app could only be shown as a code. */
  transformResponse(answer: BadgesResponse): BadgeRecord[] {
    return findList(answer, 'achievements').flatMap((achievement) => this.toRecord(achievement) ?? []);
  }

  private toRecord(achievement: AchievementDTO): BadgeRecord | undefined {
    const { badges, badgeStatus } = this.context.content;
    const { achievementId, earnedBadge, earnedPoints = 0, targetBadge, targetPoints = 0 } = achievement;
    const entry = badges.find(({ id }) => id === achievementId);
    if (!entry) return undefined;

    // Undefined when the achievement has no target or the entry does not know its code. The label
    // then falls back to the completed text.
    const target = entry.badges.find(({ code }) => code === targetBadge);
    // Points alone count as a start: 30 points without a badge give the level BASIC, and no points
    // and no badge give INACTIVE.
    const hasStarted = Boolean(earnedBadge) || earnedPoints > 0;
    // Notes and percentage make sense only with a target above zero, which also avoids a division
    // by zero. With 30 of 120 points the percentage is 0.25, and 150 of 120 is capped at 1.
    return {
      description: entry.description,
      earnedBadge,
      earnedPoints,
      id: achievementId,
      name: entry.title,
      notes: targetPoints > 0 ? entry.notes : '',
      progressLevel: earnedBadge || (hasStarted ? BASIC : INACTIVE),
      progressPercentage: targetPoints > 0 ? Math.min(1, earnedPoints / targetPoints) : undefined,
      statusLabel: hasStarted ? (target?.title ?? badgeStatus.completed) : badgeStatus.notStarted,
      targetBadge,
      targetPoints,
    };
  }
}
