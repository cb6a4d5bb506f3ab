/** How far the member has come with one badge. */
export interface BadgeRecord {
  description: string;
  earnedBadge?: string;
  earnedPoints: number;
  /** An `Engagement.BadgeID`, or one that the back end has added since. */
  id: string;
  name: string;
  /** May hold `${earnedPoints}` and `${targetPoints}`. */
  notes: string;
  /** An `Engagement.BadgeLevel`. */
  progressLevel: string;
  /** From 0 to 1. */
  progressPercentage?: number;
  statusLabel: string;
  targetBadge?: string;
  targetPoints: number;
}
