/*
 * Draws a challenge or incentive card as a CTACard with the dashboard section's styles and
 * illustrations. Tracking and navigation stay with the caller, who passes a ready press handler
 * and the full test ID.
 */
import { CTACard } from '@ui';

import type { DashboardContent } from '../../../content';
import { useDashboardContext } from '../../../DashboardContext';

interface IllustratedCardProps {
  card: DashboardContent['challenges'];
  onPress: () => void;
  testID: string;
}

export function IllustratedCard({ card, onPress, testID }: IllustratedCardProps) {
  // A null from getIllustration is turned into undefined below, so the card is then given no icon.
  const { getIllustration, styles } = useDashboardContext('dashboardSection');
  return (
    <CTACard
      icon={getIllustration(card.illustration) ?? undefined}
      onPress={onPress}
      styles={styles.ctaCard}
      subtitle={card.description}
      testID={testID}
      title={card.title}
    />
  );
}
