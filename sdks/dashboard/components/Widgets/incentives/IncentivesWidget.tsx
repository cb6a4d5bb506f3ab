/*
 * Lays out the incentive cards under their section header. Filtering, the choice of header and the
 * press handlers come from useIncentivesWidget.
 */
import { DashboardSection } from '../../DashboardSection';
import { IllustratedCard } from './IllustratedCard';
import { useIncentivesWidget } from './useIncentivesWidget';

export function IncentivesWidget() {
  const { cards, header } = useIncentivesWidget();
  // No cards means no section at all, so the header does not stand alone.
  if (cards.length === 0) return null;

  return (
    <DashboardSection header={header} testID="dashboard.incentivesWidget.title">
      {cards.map((card) => (
        <IllustratedCard
          key={card.title}
          card={card}
          onPress={card.onCTACardPress}
          testID={`dashboard.incentivesWidget.${card.testId}`}
        />
      ))}
    </DashboardSection>
  );
}
