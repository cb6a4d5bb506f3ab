/*
 * Decides which widgets the legacy home screen shows and in what order. The conditions come from
 * two sources: useHomeWidgets answers for some widgets, and the enabled features, often together
 * with a link check, answer for others. The action items widget and the termed member banner are
 * rendered without a condition here. The layout loads no data itself and only passes the drawer
 * callback on to the Medicare guide alert.
 */
import { anyOf, checkAccess } from '@core/features';
import { AppUrl } from '@core/models';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';

import { DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { useHomeWidgets } from '../../screens/Home/useHomeWidgets';
import { WelcomeBanner } from '../../screens/Home/WelcomeBanner';
import { MedicareOnboardingGuideAlert } from '../Widgets/banners/alerts';
import { GenAiBanner } from '../Widgets/banners/GenAiBanner';
import { SwitcherMessageWidget } from '../Widgets/banners/SwitcherMessageWidget';
import { LegacyActionItemsWidget } from './actionItems/LegacyActionItemsWidget';
import { LegacyBenefitsWidget } from './benefits/LegacyBenefitsWidget';
import { ClaimsWidget } from './claims/ClaimsWidget';
import { LegacyProgramsWidget } from './LegacyProgramsWidget';
import { MarketDecommissionWidget, PharmacyUpdatesWidget, TermedMemberBanner } from './notices';
import { PharmacyWidget } from './PharmacyWidget';

/** The home screen of members whose plan has not moved to the newer one. */
export function LegacyLayout({ onDigitalCareGuideDrawerOpen }: { onDigitalCareGuideDrawerOpen: () => void }) {
  const { features, navigationHandler } = useDashboardContextOnly();
  const shows = useHomeWidgets();
  // Checks one flag against the enabled features, which are spread into a new array for
  // checkAccess.
  const has = (flag: string) => checkAccess(anyOf(flag), [...features.enabledFeatures]);
  // Use this for a widget that leads to another screen: the flag alone is not enough if the
  // handler cannot link to that screen.
  const offers = (flag: string, url: AppUrl) => has(flag) && navigationHandler.canLinkTo(url);
  // The static benefits flag works as a veto: even with the chatbot benefits flag on and the
  // landing page linkable, it hides the plan usage widget.
  const hasPlanProgress =
    offers(ChatbotFeatures.BENEFITS, AppUrl.BENEFITS_LANDING) && !has(BenefitsFeatures.BENEFITS_STATIC);

  return (
    <>
      {shows.welcome && <WelcomeBanner />}
      {has(DashboardFeatures.MARKET_DECOMMISSION) && <MarketDecommissionWidget />}
      {shows.switcherMessage && <SwitcherMessageWidget />}
      {shows.assistantBanner && <GenAiBanner />}
      {shows.medicareGuide && (
        <MedicareOnboardingGuideAlert onDigitalCareGuideDrawerOpen={onDigitalCareGuideDrawerOpen} />
      )}
      <LegacyActionItemsWidget />
      {hasPlanProgress && <LegacyBenefitsWidget />}
      {offers(ChatbotFeatures.CLAIMS, AppUrl.CLAIMS_LANDING) && <ClaimsWidget />}
      {offers(DashboardFeatures.PHARMACY, AppUrl.PHARMACY_LANDING) && <PharmacyWidget />}
      {has(DashboardFeatures.PHARMACY_UPDATES) && <PharmacyUpdatesWidget />}
      {shows.programs && <LegacyProgramsWidget />}
      <TermedMemberBanner />
    </>
  );
}
