/*
 * Decides which strings count as feature keys of the app, by gathering the values of many feature
 * enums into one lookup. FEATURE_ENUMS holds a function for each enum instead of the enum itself,
 * and featureKeys wraps each of these in another function, so mapping the list reads no enum; an
 * enum is read when its part is called. A part turns the enum's values, not its member names, into
 * properties set to true, and chainParts joins the parts. isTavrinFeature looks a key up in the
 * result, so an enum left out of the list has its keys refused.
 */
import { CoreFeatures } from '@core/features';
import { chainParts } from '@core/utils';
import { AboutFeatures } from '@sdks/about/contract';
import { AuthFeatures, TolvaFamilyAccountFeatures, TolvaProfileFeatures } from '@sdks/auth/contract';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { CareFeatures } from '@sdks/care/contract';
import { CareGapFeatures } from '@sdks/caregaps/contract';
import { CareTeamFeatures } from '@sdks/careteam/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { ClaimsFeatures } from '@sdks/claims/contract';
import { ColdStateFeatures } from '@sdks/coldstate/contract';
import { CommunityResourcesFeatures } from '@sdks/communityresources/contract';
import { DashboardFeatures } from '@sdks/dashboard/contract';
import { DocumentsFeatures } from '@sdks/documents/contract';
import { EngagementFeatures, UntypedEngagementFeatures } from '@sdks/engagement/contract';
import { HealthPassFeatures } from '@sdks/healthpass/contract';
import { IDCardFeatures } from '@sdks/idcard/contract';
import { IncentivesFeatures } from '@sdks/incentives/contract';
import { MessageCenterFeatures } from '@sdks/messagecenter/contract';
import { MyHealthDashboardFeatures } from '@sdks/myhealthdashboard/contract';
import { MyHealthRecordsFeatures } from '@sdks/myhealthrecords/contract';
import { PharmacyFeatures } from '@sdks/pharmacy/contract';
import { PreventiveCareGuideFeatures } from '@sdks/preventivecare/contract';
import { ProfileFeatures } from '@sdks/profile/contract';
import { ProviderFinderFeatures } from '@sdks/providerfinder/contract';
import { QuillonServiceCentersFeatures } from '@sdks/quillonservicecenters/contract';
import { RenewalsFeatures } from '@sdks/renewals/contract';

/** Before login only the first of them are asked for. */
const FEATURE_ENUMS: (() => Record<string, string>)[] = [
  () => AboutFeatures,
  () => AuthFeatures,
  () => TolvaFamilyAccountFeatures,
  () => TolvaProfileFeatures,
  () => BenefitsFeatures,
  () => CareFeatures,
  () => CareGapFeatures,
  () => CareTeamFeatures,
  () => ChatbotFeatures,
  () => ClaimsFeatures,
  () => ColdStateFeatures,
  () => CommunityResourcesFeatures,
  () => CoreFeatures,
  () => DashboardFeatures,
  () => DocumentsFeatures,
  () => EngagementFeatures,
  () => HealthPassFeatures,
  () => IDCardFeatures,
  () => IncentivesFeatures,
  () => MessageCenterFeatures,
  () => MyHealthDashboardFeatures,
  () => MyHealthRecordsFeatures,
  () => PharmacyFeatures,
  () => PreventiveCareGuideFeatures,
  () => ProfileFeatures,
  () => ProviderFinderFeatures,
  () => QuillonServiceCentersFeatures,
  () => RenewalsFeatures,
  () => UntypedEngagementFeatures,
];

/** Holds every feature key that the app knows. */
export const featureKeys = chainParts(
  FEATURE_ENUMS.map((read) => () => Object.fromEntries(Object.values(read()).map((key) => [key, true]))),
);

/** No other key is ever enabled, whoever asks for it. */
export function isTavrinFeature(key: string): boolean {
  // The strict comparison matters for names that plain objects inherit: looking up 'toString' can
  // find a function, which is truthy but not true, so the answer is still false. An unknown key
  // gives undefined and so false too.
  return featureKeys[key] === true;
}
