/*
 * Stacks the newer widgets in a fixed order inside the action items context. The optional ones
 * follow useHomeWidgets, while cards, action items, benefits, health care and incentives are
 * mounted whatever it answers. The care guide is opened from here but drawn by the screen, through
 * the callback it passes down.
 */
import { ActionItemsContextWrapper } from '../../components/ActionItems/ActionItemsContext';
import { ActionItemsWidget } from '../../components/ActionItems/ActionItemsWidget';
import { AdvanceAccessWidget } from '../../components/Widgets/AdvanceAccessWidget';
import { GenAiBanner } from '../../components/Widgets/banners/GenAiBanner';
import { MedicareOnboardingGuideAlert } from '../../components/Widgets/banners/MedicareOnboardingGuideAlert';
import { SwitcherMessageWidget } from '../../components/Widgets/banners/SwitcherMessageWidget';
import { CardsWidget } from '../../components/Widgets/CardsWidget';
import { ActiveChallengeWidget } from '../../components/Widgets/incentives/ActiveChallengeWidget';
import { IncentivesWidget } from '../../components/Widgets/incentives/IncentivesWidget';
import { MyHealthDashboardWidget } from '../../components/Widgets/MyHealthDashboardWidget';
import { ProgramsWidget } from '../../components/Widgets/ProgramsWidget';
import { KestrovaWidget } from '../../components/Widgets/sections/KestrovaWidget';
import { BenefitsWidget, HealthCareWidget } from '../../components/Widgets/sections/sectionWidgets';
import { useHomeWidgets } from './useHomeWidgets';
import { WelcomeBanner } from './WelcomeBanner';

/**
 * The callback goes to two places, the Medicare guide alert and the benefits widget. The alert
 * depends on a flag and the line of business, the benefits widget does not, so a change to the
 * callback has to suit both.
 */
export function WidgetLayout({ onDigitalCareGuideDrawerOpen }: { onDigitalCareGuideDrawerOpen: () => void }) {
  const shows = useHomeWidgets();
  // Wraps the whole list, so widgets above and below ActionItemsWidget are inside the context too.
  return (
    <ActionItemsContextWrapper>
      {shows.welcome && <WelcomeBanner />}
      {shows.switcherMessage && <SwitcherMessageWidget />}
      {shows.assistantBanner && <GenAiBanner />}
      {shows.medicareGuide && (
        <MedicareOnboardingGuideAlert onDigitalCareGuideDrawerOpen={onDigitalCareGuideDrawerOpen} />
      )}
      <CardsWidget />
      <ActionItemsWidget />
      {shows.advanceAccess && <AdvanceAccessWidget />}
      {shows.activeChallenge && <ActiveChallengeWidget />}
      <BenefitsWidget onDigitalCareGuideDrawerOpen={onDigitalCareGuideDrawerOpen} />
      <HealthCareWidget />
      {shows.pharmacy && <KestrovaWidget />}
      {shows.programs && <ProgramsWidget />}
      <IncentivesWidget />
      {shows.myHealthDashboard && <MyHealthDashboardWidget />}
    </ActionItemsContextWrapper>
  );
}
