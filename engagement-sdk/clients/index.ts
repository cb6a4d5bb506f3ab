import { ActionPlansApi } from './ActionPlansApi';
import { ActivityContentApi } from './ActivityContentApi';
import { DefaultApi, EligibleCareplanResponseApi, FeatureAuthClinicalResponseApi } from './CarePlanApi';
import { ContentHubApi } from './ContentHubApi';
import { post } from './createApi';
import { DeviceIntegrationApi } from './DeviceIntegrationApi';
import { EmailApi } from './EmailApi';
import { HealthNewsApi } from './HealthNewsApi';
import { MemberMessagingApi } from './MemberMessagingApi';
import { ENGAGE } from './paths';
import { PreferenceApi } from './PreferenceApi';
import { QuestionnaireApi } from './QuestionnaireApi';
import { RecommendationsApi } from './RecommendationsApi';
import { BadgesApi, BhrApi, RewardsApi } from './RewardsApi';
import { SelfReportedActivityRequestApi } from './SelfReportedActivityApi';
import { SlotApi } from './SlotApi';

/** Every operation that the clients can call, by its name. The sandbox routes by it. */
export const clientOperations = {
  ...ActionPlansApi.operations,
  ...ActivityContentApi.operations,
  ...BadgesApi.operations,
  ...BhrApi.operations,
  ...ContentHubApi.operations,
  ...DefaultApi.operations,
  ...DeviceIntegrationApi.operations,
  ...EligibleCareplanResponseApi.operations,
  ...EmailApi.operations,
  ...FeatureAuthClinicalResponseApi.operations,
  ...HealthNewsApi.operations,
  ...MemberMessagingApi.operations,
  ...PreferenceApi.operations,
  ...QuestionnaireApi.operations,
  ...RecommendationsApi.operations,
  ...RewardsApi.operations,
  ...SelfReportedActivityRequestApi.operations,
  ...SlotApi.operations,
  /** Asked by `GenericGraphqlApi`. Its other address is the health dashboard's too. */
  engageMessageGraphql: post(`${ENGAGE}/tavrin/query`),
};
