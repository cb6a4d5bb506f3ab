/*
 * Gathers the walks of the features into one record, and the walks for wide windows into a flat
 * list. Each feature module exports an array of walks, and importing it is not enough: a walk is
 * part of the tour only through its entry in the record. Both exports hold the same walk objects,
 * so a stop added to `idCardMicroApp` shows up in the record and in the wide list alike.
 */
import { about } from './about';
import { actionPlans } from './actionPlans';
import { activityTracking } from './activityTracking';
import { afterLogin } from './afterLogin';
import { auth } from './auth';
import { benefitDetails } from './benefitDetails';
import { benefits } from './benefits';
import { care } from './care';
import { careGaps } from './careGaps';
import { carePlans } from './carePlans';
import { chatbot } from './chatbot';
import { claimForms } from './claimForms';
import { claims } from './claims';
import { claimsMicroApp } from './claimsMicroApp';
import { claimsMicroAppEobs } from './claimsMicroAppEobs';
import { claimsMicroAppSubmission } from './claimsMicroAppSubmission';
import { claimSubmission } from './claimSubmission';
import { coldState } from './coldState';
import { communityResources } from './communityResources';
import { dashboard } from './dashboard';
import { devices } from './devices';
import { documents } from './documents';
import { engagement } from './engagement';
import { finderBooking } from './finderBooking';
import { finderCareTeam } from './finderCareTeam';
import { finderLanding } from './finderLanding';
import { finderResults } from './finderResults';
import { finderSearch } from './finderSearch';
import { healthForms } from './healthForms';
import { healthNews } from './healthNews';
import { healthRecords } from './healthRecords';
import { idCard } from './idCard';
import { idCardMicroApp } from './idCardMicroApp';
import { incentives } from './incentives';
import { memberPlans } from './memberPlans';
import { messageCenter } from './messageCenter';
import { portalPages } from './portalPages';
import { preventiveCare } from './preventiveCare';
import { profile } from './profile';
import { programs } from './programs';
import { providerDetails } from './providerDetails';
import { questionnaires } from './questionnaires';
import { recovery } from './recovery';
import { registration } from './registration';
import { renewals } from './renewals';
import { rewards } from './rewards';
import { serviceCenters } from './serviceCenters';
import { shell } from './shell';
import { spendingAccounts } from './spendingAccounts';
import type { TourWalk } from './types';
import { wellnessNews } from './wellnessNews';

/**
 * The shorthand entries make each key the name of its import, so renaming an export renames its
 * key as well. Values stay grouped by feature: `incentives` holds an array with one walk,
 * `idCardMicroApp` one with three. `wideLayouts` instead joins its arrays with `flat()`, which
 * removes one level and leaves single walks without their feature's key. The key type is plain
 * `string`, so the compiler does not notice a feature that was left out. The walks in `outages.ts`
 * are not listed here, as they are meant for the outage alone.
 */
export const tour: Record<string, TourWalk[]> = {
  // One line for each feature.
  care,
  messageCenter,
  idCard,
  idCardMicroApp,
  healthForms,
  healthRecords,
  dashboard,
  serviceCenters,
  communityResources,
  renewals,
  preventiveCare,
  incentives,
  careGaps,
  devices,
  documents,
  engagement,
  chatbot,
  programs,
  finderBooking,
  finderCareTeam,
  finderLanding,
  finderResults,
  finderSearch,
  providerDetails,
  claims,
  claimsMicroApp,
  claimsMicroAppEobs,
  claimsMicroAppSubmission,
  claimSubmission,
  claimForms,
  about,
  portalPages,
  afterLogin,
  coldState,
  profile,
  auth,
  recovery,
  registration,
  benefits,
  benefitDetails,
  shell,
  spendingAccounts,
  healthNews,
  memberPlans,
  actionPlans,
  activityTracking,
  carePlans,
  wellnessNews,
  rewards,
  questionnaires,
};

/** The micro apps lay their screens out anew for a tablet and for a large window. */
export const wideLayouts: TourWalk[] = [
  claimsMicroApp,
  claimsMicroAppEobs,
  claimsMicroAppSubmission,
  idCardMicroApp,
  spendingAccounts,
].flat();
