/*
 * Stacks the older widgets in a fixed order, from greeting and notices down to programs. Which of
 * them appear is decided in useLegacyWidgets, and this component only turns the answers into
 * elements. The action items and the termed member banner have no condition here, so whether they
 * show anything is up to them.
 */
import { LegacyActionItemsWidget } from '../../components/Legacy/actionItems/LegacyActionItemsWidget';
import { LegacyBenefitsWidget } from '../../components/Legacy/benefits/LegacyBenefitsWidget';
import { ClaimsWidget } from '../../components/Legacy/claims/ClaimsWidget';
import { LegacyProgramsWidget } from '../../components/Legacy/LegacyProgramsWidget';
import { MarketDecommissionWidget } from '../../components/Legacy/notices/MarketDecommissionWidget';
import { PharmacyUpdatesWidget } from '../../components/Legacy/notices/PharmacyUpdatesWidget';
import { TermedMemberBanner } from '../../components/Legacy/notices/TermedMemberBanner';
import { PharmacyWidget } from '../../components/Legacy/PharmacyWidget';
import { GenAiBanner } from '../../components/Widgets/banners/GenAiBanner';
import { MedicareOnboardingGuideAlert } from '../../components/Widgets/banners/MedicareOnboardingGuideAlert';
import { SwitcherMessageWidget } from '../../components/Widgets/banners/SwitcherMessageWidget';
import { useLegacyWidgets } from './useLegacyWidgets';
import { WelcomeBanner } from './WelcomeBanner';

/** The home screen of members whose plan has not moved to the newer one. */
export function LegacyLayout({ onDigitalCareGuideDrawerOpen }: { onDigitalCareGuideDrawerOpen: () => void }) {
  // Holds the answers of useHomeWidgets too, so greeting, switcher message, assistant banner and
  // guide follow the same rules in both layouts.
  const shows = useLegacyWidgets();
  // A fragment adds no view of its own, which leaves the widgets as siblings of the header and the
  // alerts.
  return (
    <>
      {shows.welcome && <WelcomeBanner />}
      {shows.marketDecommission && <MarketDecommissionWidget />}
      {shows.switcherMessage && <SwitcherMessageWidget />}
      {shows.assistantBanner && <GenAiBanner />}
      {shows.medicareGuide && (
        <MedicareOnboardingGuideAlert onDigitalCareGuideDrawerOpen={onDigitalCareGuideDrawerOpen} />
      )}
      <LegacyActionItemsWidget />
      {shows.planProgress && <LegacyBenefitsWidget />}
      {shows.claims && <ClaimsWidget />}
      {shows.pharmacy && <PharmacyWidget />}
      {shows.pharmacyUpdates && <PharmacyUpdatesWidget />}
      {shows.programs && <LegacyProgramsWidget />}
      <TermedMemberBanner />
    </>
  );
}
