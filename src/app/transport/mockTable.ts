import { lumenoMocks } from '@microapps/host/services/mocks';

import type { MockTable } from '@core/service';
import { authMocks } from '@sdks/auth/mocks';
import { benefitsMocks } from '@sdks/benefits/mocks';
import { careMocks } from '@sdks/care/mocks';
import { careGapMocks } from '@sdks/caregaps/mocks';
import { careTeamMocks } from '@sdks/careteam/mocks';
import { chatbotMocks } from '@sdks/chatbot/mocks';
import { claimsMocks } from '@sdks/claims/mocks';
import { communityResourcesMocks } from '@sdks/communityresources/mocks';
import { dashboardMocks } from '@sdks/dashboard/mocks';
import { documentsMocks } from '@sdks/documents/mocks';
import { familyAccountsMocks } from '@sdks/familyaccounts/mocks';
import { healthPassMocks } from '@sdks/healthpass/mocks';
import { idCardMocks } from '@sdks/idcard/mocks';
import { incentivesMocks } from '@sdks/incentives/mocks';
import { messageCenterMocks } from '@sdks/messagecenter/mocks';
import { myHealthDashboardMocks } from '@sdks/myhealthdashboard/mocks';
import { myHealthRecordsMocks } from '@sdks/myhealthrecords/mocks';
import { pharmacyMocks } from '@sdks/pharmacy/mocks';
import { preventiveCareMocks } from '@sdks/preventivecare/mocks';
import { profileMocks } from '@sdks/profile/mocks';
import { providerFinderMocks } from '@sdks/providerfinder/mocks';

import { wellnessClientMocks } from '../features/engagement/mocks';
import { hostMocks } from '../mocks/hostMocks';
import { interventionMocks } from '../mocks/interventionMocks';
import { transportMocks } from './mocks';

/** The answers of mock mode, and the sandbox's where it has no handler. Release bundles leave it out. */
export const mockTable: MockTable = {
  ...hostMocks,
  ...interventionMocks,
  ...transportMocks,
  // One line for each feature.
  ...careMocks,
  ...careTeamMocks,
  ...healthPassMocks,
  ...myHealthRecordsMocks,
  ...idCardMocks,
  ...messageCenterMocks,
  ...dashboardMocks,
  ...communityResourcesMocks,
  ...preventiveCareMocks,
  ...careGapMocks,
  ...benefitsMocks,
  ...familyAccountsMocks,
  ...pharmacyMocks,
  ...incentivesMocks,
  ...documentsMocks,
  ...profileMocks,
  ...authMocks,
  ...claimsMocks,
  ...providerFinderMocks,
  ...lumenoMocks,
  ...chatbotMocks,
  ...myHealthDashboardMocks,
  ...wellnessClientMocks,
};
