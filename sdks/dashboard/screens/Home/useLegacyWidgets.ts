/*
 * Adds the older widgets' conditions to those of useHomeWidgets, giving LegacyLayout a single
 * object to read.
 */
import { anyOf, checkAccess } from '@core/features';
import { AppUrl } from '@core/models';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';

import { DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { useHomeWidgets } from './useHomeWidgets';

/** Which of the older home screen's optional widgets the member gets. */
export function useLegacyWidgets() {
  const { features, hasPlanProgress, navigationHandler } = useDashboardContextOnly();
  // Takes any string, so flags of the benefits and chatbot SDKs can be asked for next to the
  // dashboard's own.
  const has = (flag: string) => checkAccess(anyOf(flag), [...features.enabledFeatures]);
  const offers = (flag: string, url: AppUrl) => has(flag) && navigationHandler.canLinkTo(url);

  // The shared answers must be spread first, since later keys win: `pharmacy` here replaces the
  // dashboard card's flag with PHARMACY plus a working link.
  return {
    ...useHomeWidgets(),
    claims: offers(ChatbotFeatures.CLAIMS, AppUrl.CLAIMS_LANDING),
    marketDecommission: has(DashboardFeatures.MARKET_DECOMMISSION),
    pharmacy: offers(DashboardFeatures.PHARMACY, AppUrl.PHARMACY_LANDING),
    pharmacyUpdates: has(DashboardFeatures.PHARMACY_UPDATES),
    planProgress:
      hasPlanProgress &&
      offers(ChatbotFeatures.BENEFITS, AppUrl.BENEFITS_LANDING) &&
      !has(BenefitsFeatures.BENEFITS_STATIC),
  };
}
