import { ActionItemsContextWrapper } from '../../actionItems/ActionItemsContext';
import { ActionItemsWidget } from '../../actionItems/ActionItemsWidget';
import { AdvanceAccessWidget } from '../../widgets/AdvanceAccessWidget';
import { MedicareOnboardingGuideAlert } from '../../widgets/banners/alerts';
import { GenAiBanner } from '../../widgets/banners/GenAiBanner';
import { SwitcherMessageWidget } from '../../widgets/banners/SwitcherMessageWidget';
import { CardsWidget } from '../../widgets/CardsWidget';
import { ActiveChallengeWidget, IncentivesWidget } from '../../widgets/incentives';
import { MyHealthDashboardWidget } from '../../widgets/MyHealthDashboardWidget';
import { ProgramsWidget } from '../../widgets/ProgramsWidget';
import { KestrovaWidget } from '../../widgets/sections/KestrovaWidget';
import { BenefitsWidget, HealthCareWidget } from '../../widgets/sections/sectionWidgets';
import { useHomeWidgets } from './useHomeWidgets';
import { WelcomeBanner } from './WelcomeBanner';

export function WidgetLayout({ onDigitalCareGuideDrawerOpen }: { onDigitalCareGuideDrawerOpen: () => void }) {
  const shows = useHomeWidgets();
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
