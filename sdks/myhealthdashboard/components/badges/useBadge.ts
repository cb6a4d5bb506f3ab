/*
 * Finds the picture name and the styles for a badge.
 */
import { Engagement } from '@core/models';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

interface BadgeLevelProps {
  id: string;
  /** An `Engagement.BadgeLevel`. */
  progressLevel: string;
}

/**
 * The basic level uses the plain id; others add their code, so SILVER gives the id followed by
 * `_SILVER`.
 */
export const illustrationOfBadge = ({ id, progressLevel }: BadgeLevelProps) =>
  progressLevel === Engagement.BadgeLevel.BASIC ? id : `${id}_${progressLevel}`;

export function useBadge(level: BadgeLevelProps) {
  const { getIllustration, styles } = useMyHealthDashboardContext('badge');
  return { getIllustration, illustration: illustrationOfBadge(level), styles };
}
