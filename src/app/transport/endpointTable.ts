import { lumenoEndpoints } from '@microapps/host/services/endpoints';

import { contentEndpoints } from '@context/shared/content/endpoints';
import type { EndpointTable } from '@core/service';
import { chainParts } from '@core/utils';
import { authEndpoints } from '@sdks/auth/services/endpoints';
import { benefitsEndpoints } from '@sdks/benefits/services/endpoints';
import { careEndpoints } from '@sdks/care/services/endpoints';
import { careGapEndpoints } from '@sdks/caregaps/services/endpoints';
import { careTeamEndpoints } from '@sdks/careteam/services/endpoints';
import { chatbotEndpoints } from '@sdks/chatbot/services/endpoints';
import { claimsEndpoints } from '@sdks/claims/services/endpoints';
import { communityResourcesEndpoints } from '@sdks/communityresources/services/endpoints';
import { dashboardEndpoints } from '@sdks/dashboard/services/endpoints';
import { documentsEndpoints } from '@sdks/documents/services/endpoints';
import { familyAccountsEndpoints } from '@sdks/familyaccounts/services/endpoints';
import { healthPassEndpoints } from '@sdks/healthpass/services/endpoints';
import { idCardEndpoints } from '@sdks/idcard/services/endpoints';
import { incentivesEndpoints } from '@sdks/incentives/services/endpoints';
import { messageCenterEndpoints } from '@sdks/messagecenter/services/endpoints';
import { myHealthDashboardEndpoints } from '@sdks/myhealthdashboard/services/endpoints';
import { myHealthRecordsEndpoints } from '@sdks/myhealthrecords/services/endpoints';
import { pharmacyEndpoints } from '@sdks/pharmacy/services/endpoints';
import { preventiveCareEndpoints } from '@sdks/preventivecare/services/endpoints';
import { profileEndpoints } from '@sdks/profile/services/endpoints';
import { providerFinderEndpoints } from '@sdks/providerfinder/services/endpoints';

import { featureFlagEndpoints } from '../business/endpoints';
import { engagementHostEndpoints } from '../features/engagement/endpoints';
import { interventionEndpoints } from '../interventions/services/endpoints';
import { locationEndpoints } from '../location/endpoints';
import { loggingEndpoints } from '../logging/endpoints';
import { shortLinkEndpoints } from '../navigation/links/endpoints';
import { pushEndpoints } from '../push/endpoints';
import { transportEndpoints } from './endpoints';

/**
 * Every back-end operation. The sandbox routes by this table too, so it has to load in plain Node. What is called before
 * login stands first: a feature's rows are built only when one of them, or of a later feature, is called.
 */
export const endpointTable: EndpointTable = chainParts([
  () => transportEndpoints,
  () => featureFlagEndpoints,
  () => contentEndpoints,
  () => loggingEndpoints,
  () => engagementHostEndpoints,
  () => interventionEndpoints,
  () => locationEndpoints,
  () => pushEndpoints,
  () => shortLinkEndpoints,
  // One line for each feature.
  () => careEndpoints,
  () => careTeamEndpoints,
  () => healthPassEndpoints,
  () => myHealthRecordsEndpoints,
  () => idCardEndpoints,
  () => messageCenterEndpoints,
  () => dashboardEndpoints,
  () => familyAccountsEndpoints,
  () => communityResourcesEndpoints,
  () => preventiveCareEndpoints,
  () => careGapEndpoints,
  () => benefitsEndpoints,
  () => pharmacyEndpoints,
  () => incentivesEndpoints,
  () => documentsEndpoints,
  () => profileEndpoints,
  () => authEndpoints,
  () => claimsEndpoints,
  () => providerFinderEndpoints,
  () => lumenoEndpoints,
  () => chatbotEndpoints,
  () => myHealthDashboardEndpoints,
]);
