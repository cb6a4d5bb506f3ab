/*
 * Renders the benefits and health care sections in the same way: take the section's content, let
 * useDashboardSectionCards drop the cards that cannot be used, and show nothing if none is left.
 */
import { useDashboardContext } from '../../../DashboardContext';
import { DashboardSection } from '../../DashboardSection';
import { DashboardSectionCards } from './DashboardSectionCards';
import { useDashboardSectionCards } from './useDashboardSectionCards';

export function BenefitsWidget({ onDigitalCareGuideDrawerOpen }: { onDigitalCareGuideDrawerOpen?: () => void }) {
  const { benefits } = useDashboardContext('section').content;
  // The drawer callback is the only way for a digital care guide card to open. If the parent
  // passes none, the hook leaves that card out.
  const cards = useDashboardSectionCards(benefits.cards, onDigitalCareGuideDrawerOpen);
  if (cards.length === 0) return null;
  return (
    <DashboardSection header={benefits.title} testID="dashboard.benefitsWidget.container">
      <DashboardSectionCards cards={cards} />
    </DashboardSection>
  );
}

export function HealthCareWidget() {
  const { healthCare } = useDashboardContext('section').content;
  // No drawer callback is passed here, so a digital care guide card in this section would be
  // dropped.
  const cards = useDashboardSectionCards(healthCare.cards);
  if (cards.length === 0) return null;
  return (
    <DashboardSection header={healthCare.title}>
      <DashboardSectionCards cards={cards} />
    </DashboardSection>
  );
}
