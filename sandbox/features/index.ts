import type { SandboxFeature } from '../backend/feature';
import { about } from './about';
import { auth } from './auth';
import { recovery } from './auth/recovery';
import { registration } from './auth/registration';
import { benefits } from './benefits';
import { care } from './care';
import { careGaps } from './careGaps';
import { careTeam } from './careTeam';
import { chatbot } from './chatbot';
import { claims } from './claims';
import { communityResources } from './communityResources';
import { content } from './content';
import { dashboard } from './dashboard';
import { documents } from './documents';
import { familyAccounts } from './familyAccounts';
import { featureFlags } from './featureFlags';
import { healthNews } from './healthNews';
import { healthPass } from './healthPass';
import { healthRecords } from './healthRecords';
import { idCards } from './idCards';
import { incentives } from './incentives';
import { logs } from './logs';
import { messageCenter } from './messageCenter';
import { microApps } from './microApps';
import { notices } from './notices';
import { pharmacy } from './pharmacy';
import { places } from './places';
import { portal } from './portal';
import { preventiveCare } from './preventiveCare';
import { profile } from './profile';
import { providerFinder } from './providerFinder';
import { push } from './push';
import { remoteConfig } from './remoteConfig';
import { renewals } from './renewals';
import { serviceCenters } from './serviceCenters';
import { shortLinks } from './shortLinks';
import { spendingAccounts } from './spendingAccounts';
import { actionPlans } from './wellness/actionPlans';
import { wellnessArea } from './wellness/area';
import { carePlans } from './wellness/carePlans';
import { consultationSlots } from './wellness/consultations';
import { wellnessContacts } from './wellness/contacts';
import { wellnessMessages } from './wellness/messages';
import { pictures } from './wellness/pictures';
import { programs } from './wellness/programs';
import { questionnaires } from './wellness/questionnaires';
import { rewards } from './wellness/rewards';
import { activityTracking } from './wellness/tracking';

export const features: SandboxFeature[] = [
  // One line for each feature.
  // Before those whose addresses hold its own: the other pictures and the portal's pages.
  healthNews,
  pictures,
  programs,
  questionnaires,
  wellnessArea,
  care,
  careTeam,
  healthPass,
  healthRecords,
  idCards,
  messageCenter,
  dashboard,
  serviceCenters,
  communityResources,
  renewals,
  preventiveCare,
  incentives,
  careGaps,
  benefits,
  familyAccounts,
  pharmacy,
  documents,
  about,
  notices,
  portal,
  profile,
  auth,
  recovery,
  registration,
  claims,
  remoteConfig,
  shortLinks,
  content,
  featureFlags,
  logs,
  places,
  push,
  providerFinder,
  spendingAccounts,
  microApps,
  chatbot,
  actionPlans,
  activityTracking,
  carePlans,
  consultationSlots,
  rewards,
  wellnessContacts,
  wellnessMessages,
];
