/*
 * Gathers the provider finder's operations from its sibling modules into one table and offers
 * them, with the account's flags and the routes for pictures and the review site, as a single
 * sandbox feature. A call goes through patientOf before its handler runs, so that step comes ahead
 * of the module's own code. The flags are worked out from the account, and one of them also
 * follows the user actions that the landing module keeps.
 */
import { Brand, Business, MemberUnit } from '@core/models';
import { mapValues } from '@core/utils';
import { ProviderFinderFeatures as Flag } from '@sdks/providerfinder/contract';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import type { Account } from '../../members';
import { bookingOperations } from './booking';
import { codeListOperations } from './codeLists';
import { costOperations } from './costs';
import { detailOperations } from './details';
import { isAskedForWhom, landingOperations } from './landing';
import { lookupOperations } from './lookups';
import { noticeOperations } from './notices';
import { pictureRoutes } from './pictures';
import { planOperations } from './plans';
import { primaryCareOperations } from './primaryCare';
import { questionOperations } from './questions';
import { patientOf } from './request';
import { reviewOperations, reviewSite } from './reviews';
import { searchOperations } from './search';

/**
 * Operation names have to be unique across these modules. If two used the same name, the later
 * spread would replace the earlier handler without an error.
 */
const operations: Record<string, (call: Call) => unknown> = {
  ...bookingOperations,
  ...codeListOperations,
  ...costOperations,
  ...detailOperations,
  ...landingOperations,
  ...lookupOperations,
  ...noticeOperations,
  ...planOperations,
  ...primaryCareOperations,
  ...questionOperations,
  ...reviewOperations,
  ...searchOperations,
};

/**
 * A business other than commercial or an inactive account gets no flags, and partnerMedical wins
 * over medicareSupplement. Otherwise the rows add up: a large-group MLV account with no dependents
 * and no traits gets 8 + 1 + 2 = 11 flags.
 */
function flags(account: Account): string[] {
  const { brand, business, memberUnit, traits } = account;
  if (business !== Business.COMMERCIAL || traits.includes('inactive')) return [];
  if (traits.includes('partnerMedical')) return [Flag.MSG_OSTREL_HEALTH_PRODUCT];
  if (traits.includes('medicareSupplement')) return [Flag.MEDICARE_SUPPLEMENT_PRODUCT];
  const given: [isOn: boolean, flags: Flag[]][] = [
    [true, [Flag.CARE_COST_TRANSPARENCY, Flag.FC_FTS, Flag.FC_LIVE_CHAT_SUPPORT, Flag.FC_PCP_AGE_GENDER_RULE_MGN]],
    [true, [Flag.FC_SEARCH_OON]],
    [true, [Flag.FC_PROVIDER_APPOINTMENT_SCHEDULE, Flag.PF_SDK_FIND_CARE_LANDING, Flag.PF_SDK_MY_CARE_TEAM]],
    [isAskedForWhom(account), [Flag.INITIATE_MEMBER_SELECTION]],
    [memberUnit === MemberUnit.LARGE_GROUP, [Flag.PROVIDER_DETAIL_V2]],
    [brand === Brand.MLV, [Flag.FC_ZELIS_REVIEW, Flag.MLV_TESHAL_PRODUCT]],
    [traits.includes('multiContract'), [Flag.FC_PROC_SRC_TO_SYSTEMY_MGN, Flag.HAS_EYC]],
  ];
  return given.flatMap(([isOn, names]) => (isOn ? names : []));
}

export const providerFinder: SandboxFeature = {
  flags,
  operations: mapValues(operations, (handle) => (call: Call) => {
    // The finder names its members in the body, where the back end itself does not look.
    patientOf(call);
    return handle(call);
  }),
  routes(app) {
    pictureRoutes(app);
    reviewSite(app);
  },
};
