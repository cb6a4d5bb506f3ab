import { PharmacyFeatures } from '@sdks/pharmacy/contract';
import { ProfileFeatures } from '@sdks/profile/contract';

import type { BusinessContext } from '../business';
import { ScreenNames } from '../navigation/ScreenNames';

/** With its flag on, a page brings a title and navigation of its own. */
const ENHANCED_VIEW_FLAGS: Partial<Record<ScreenNames, string>> = {
  [ScreenNames.NORVIX_SPECIALTY_INFORMATION_SSO]: PharmacyFeatures.ENHANCED_MOBILE_VIEW,
  [ScreenNames.PHARMACY_PAYMENT_HISTORY_SSO]: PharmacyFeatures.ENHANCED_MOBILE_VIEW,
  [ScreenNames.PHARMACY_SSO]: PharmacyFeatures.ENHANCED_MOBILE_VIEW,
  [ScreenNames.PRICE_A_MEDICATION_SSO]: PharmacyFeatures.ENHANCED_MOBILE_VIEW,
  [ScreenNames.PROFILE_SSO]: ProfileFeatures.ENHANCED_MOBILE_VIEW_PROFILE,
};

export function webviewHeader(businessContext: BusinessContext, screenName: ScreenNames, title: string) {
  const { headers } = businessContext.theme;
  const flag = ENHANCED_VIEW_FLAGS[screenName];
  return flag && businessContext.enabledFeatures.has(flag)
    ? headers.landing({ hideTitle: true, title })
    : headers.internal({ title });
}
