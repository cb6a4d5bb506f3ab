/**
 * Shapes the badges answer, in which only an achievement's id is certain.
 */
export interface AchievementDTO {
  achievementId: string;
  earnedBadge?: string;
  earnedPoints?: number;
  targetBadge?: string;
  targetPoints?: number;
}

export interface BadgesResponse {
  achievements?: AchievementDTO[];
}
