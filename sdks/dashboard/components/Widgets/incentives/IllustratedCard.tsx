import type { LinkRequest } from '@core/host';
import { CTACard } from '@ui';

import type { DashboardContent } from '../../../content';
import { useScopedDashboardContext } from '../../../DashboardContext';

interface IllustratedCardProps {
  card: DashboardContent['challenges'];
  link: LinkRequest;
  tag: string;
  widget: string;
}

export function IllustratedCard({ card, link, tag, widget }: IllustratedCardProps) {
  const { getIllustration, metrics, navigationHandler, styles } = useScopedDashboardContext('dashboardSection');

  function onCTACardPress() {
    metrics.trackAction(tag);
    navigationHandler.linkTo(link);
  }

  return (
    <CTACard
      icon={getIllustration(card.illustration) ?? undefined}
      onPress={onCTACardPress}
      styles={styles.ctaCard}
      subtitle={card.description}
      testID={`dashboard.${widget}.${card.testId}`}
      title={card.title}
    />
  );
}
