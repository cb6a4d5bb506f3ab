import { anyOf, checkAccess } from '@core/features';
import { AppUrl } from '@core/models';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';

import { LegacyActionItemsWidget } from '../../components/Legacy/actionItems/LegacyActionItemsWidget';
import { LegacyBenefitsWidget } from '../../components/Legacy/benefits/LegacyBenefitsWidget';
import { ClaimsWidget } from '../../components/Legacy/claims/ClaimsWidget';
import { LegacyProgramsWidget } from '../../components/Legacy/LegacyProgramsWidget';
import { MarketDecommissionWidget } from '../../components/Legacy/notices/MarketDecommissionWidget';
import { PharmacyUpdatesWidget } from '../../components/Legacy/notices/PharmacyUpdatesWidget';
import { TermedMemberBanner } from '../../components/Legacy/notices/TermedMemberBanner';
import { PharmacyWidget } from '../../components/Legacy/PharmacyWidget';
import { MedicareOnboardingGuideAlert } from '../../components/Widgets/banners/alerts';
import { GenAiBanner } from '../../components/Widgets/banners/GenAiBanner';
import { SwitcherMessageWidget } from '../../components/Widgets/banners/SwitcherMessageWidget';
import { DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { useHomeWidgets } from './useHomeWidgets';
import { WelcomeBanner } from './WelcomeBanner';

/** The home screen of members whose plan has not moved to the newer one. */
export function LegacyLayout({ onDigitalCareGuideDrawerOpen }: { onDigitalCareGuideDrawerOpen: () => void }) {
  const { features, navigationHandler } = useDashboardContextOnly();
  const shows = useHomeWidgets();
  const has = (flag: string) => checkAccess(anyOf(flag), [...features.enabledFeatures]);
  const offers = (flag: string, url: AppUrl) => has(flag) && navigationHandler.canLinkTo(url);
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
