import { inAppBrowserScreen } from '../browser/inAppBrowserScreen';
import { interventionScreen } from '../interventions/interventionScreen';
import { maintenanceScreen } from '../navigation/maintenance/maintenanceScreen';
import { menuScreen } from '../shell/menu/menuScreen';
import { aboutScreen } from './about/aboutScreen';
import { benefitsScreen } from './benefits/benefitsScreen';
import { careScreens } from './care/careScreens';
import { careGapScreen } from './caregaps/careGapScreen';
import { careTeamScreen } from './careteam/careTeamScreen';
import { chatbotScreen } from './chatbot/chatbotScreen';
import { claimsScreen, claimSubmissionScreen } from './claims/claimsScreen';
import { communityResourcesScreen } from './communityresources/communityResourcesScreen';
import { dashboardScreen } from './dashboard/dashboardScreen';
import { debugScreens } from './debug/debugScreens';
import { documentsScreen } from './documents/documentsScreen';
import { engagementScreen } from './engagement/engagementScreen';
import { programsScreen } from './engagement/programsScreen';
import { healthPassScreen } from './healthpass/healthPassScreen';
import { idCardScreen } from './idcard/idCardScreen';
import { incentivesScreen } from './incentives/incentivesScreen';
import { messageCenterScreen } from './messagecenter/messageCenterScreen';
import { healthRecordsScreens } from './myhealthrecords/healthRecordsScreens';
import { pharmacyScreen } from './pharmacy/pharmacyScreen';
import { preventiveCareGuideScreen } from './preventivecare/preventiveCareGuideScreen';
import { settingsScreens } from './profile/settingsScreens';
import { providerFinderScreen } from './providerfinder/providerFinderScreen';
import { quillonServiceCentersScreen } from './quillonservicecenters/quillonServiceCentersScreen';
import { renewalsScreen } from './renewals/renewalsScreen';
import { spendingAccountsScreen } from './spendingaccounts/spendingAccountsScreen';
import type { FeatureScreen } from './types';

/** What a signed-in member can open, in any order. */
export const signedInScreens: FeatureScreen[] = [
  inAppBrowserScreen,
  interventionScreen,
  // One line for each feature.
  ...careScreens,
  careTeamScreen,
  healthPassScreen,
  ...healthRecordsScreens,
  idCardScreen,
  dashboardScreen,
  ...debugScreens,
  ...settingsScreens,
  quillonServiceCentersScreen,
  communityResourcesScreen,
  renewalsScreen,
  preventiveCareGuideScreen,
  incentivesScreen,
  careGapScreen,
  pharmacyScreen,
  messageCenterScreen,
  documentsScreen,
  aboutScreen,
  claimsScreen,
  claimSubmissionScreen,
  benefitsScreen,
  chatbotScreen,
  providerFinderScreen,
  spendingAccountsScreen,
  engagementScreen,
  programsScreen,
  maintenanceScreen,
  menuScreen,
];
