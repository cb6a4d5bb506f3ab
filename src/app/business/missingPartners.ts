import type { AppConfig } from '@context/shared/appConfig';
import { CoreFeatures } from '@core/features';
import { vendorSettings } from '@platform/settings';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { CareFeatures } from '@sdks/care/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { CommunityResourcesFeatures } from '@sdks/communityresources/contract';

/** What leads to a partner, and the address or key without which there is none for this member. */
export function withoutMissingPartners(features: Set<string>, { externalUrls }: AppConfig): Set<string> {
  const { benefits, care } = externalUrls;
  if (!vendorSettings.chatToken) features.delete(ChatbotFeatures.CHATBOT);
  if (!vendorSettings.sessionReplayKey) {
    features.delete(CoreFeatures.QUANTUM_METRICS_ANDROID);
    features.delete(CoreFeatures.QUANTUM_METRICS_IOS);
  }
  // Community resources are searched around a place, which only the geocoder finds.
  if (!vendorSettings.geocodingKey) features.delete(CommunityResourcesFeatures.COMMUNITY_RESOURCES);
  if (!benefits?.dentalAssessment) features.delete(BenefitsFeatures.DENTAL_HEALTH_ASSESSMENT);
  if (!care?.headwayVirtualCare && !features.has(CareFeatures.FC_HEADWAY_SSO)) {
    features.delete(CareFeatures.HEADWAY_VIRTUAL_CARE);
  }
  return features;
}
