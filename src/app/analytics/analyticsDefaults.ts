/*
 * Builds the member's part of the analytics data, with one function for commercial members and one
 * for Tolva members. Both start from the same shared defaults, add keys of their own and pass the
 * whole through `toAnalyticsData`. A field that the member lacks therefore arrives as an empty
 * text, unless its key is left out beforehand. Nothing is kept here between calls.
 */
import { Analytics, type Eligibility, getDefaultContract, type MemberContext } from '@core/models';
import * as FamilyAccounts from '@core/models/familyAccounts';
import { isLoggedInMemberContext } from '@core/utils';
import { isGenAiMode } from '@sdks/dashboard/contract';

import { type AnalyticsData, toAnalyticsData, UserAuthenticationStatus } from './analyticsData';

/**
 * An undefined flag counts as no, so these keys are never empty.
 */
function yesOrNo(flag: boolean | undefined): string {
  return flag ? 'Y' : 'N';
}

function sharedDefaults(member: MemberContext, features: ReadonlySet<string>) {
  // Undefined without a profile or a family account, which then reports 'N' for head of household.
  const memberType = member.profile?.familyAccountDetails?.memberInfo?.type;
  return {
    [Analytics.AUTH_STATUS]: isLoggedInMemberContext(member)
      ? UserAuthenticationStatus.AUTHENTICATED
      : UserAuthenticationStatus.UNAUTHENTICATED,
    [Analytics.COVERAGE_STATUS]: member.coverageStatus,
    [Analytics.GEN_AI_USER]: isGenAiMode(features) ? 'No' : 'N/A',
    [Analytics.GROUPID]: member.groupId,
    [Analytics.HEAD_OF_HOUSEHOLD]: yesOrNo(memberType === FamilyAccounts.MemberType.HEAD_OF_HOUSEHOLD),
    [Analytics.USERID]: member.webGuid,
  };
}

/** The analytics context of a commercial member. The default contract fills in what login left out. */
export function generateAnalyticsInfo(
  member: MemberContext,
  features: ReadonlySet<string>,
  personalizedSessionId: string | undefined,
  eligibilities: readonly Eligibility[],
): AnalyticsData {
  // Used through `??` below, so the contract steps in for null and undefined only. An empty text
  // on the member is sent as it is, even where the contract has a value.
  const contract = getDefaultContract(eligibilities);
  return toAnalyticsData({
    ...sharedDefaults(member, features),
    [Analytics.BRAND]: member.brand?.primaryBrand,
    [Analytics.CARVEOUT_ELIGIBLE]: yesOrNo(member.carveoutEligible),
    [Analytics.EMPLOYER_GROUPID]: member.employerGroupId ?? contract?.group?.id,
    [Analytics.FUNDING_TYPE]: member.fundingType ?? contract?.fundingType,
    [Analytics.LOB]: member.memberBusinessUnit ?? contract?.memberUnit,
    [Analytics.PLANTYPE]: member.planType ?? contract?.defaultPlanName,
    [Analytics.SNAP_PREFERRED]: yesOrNo(member.snapPreferred),
    [Analytics.SOURCE_SYSTEM]: member.sourceSystem ?? contract?.sourceSystem,
    [Analytics.SUBGROUPID]: member.subGroupId ?? contract?.coverageInfo[0]?.product?.[0]?.subgroupId,
    [Analytics.UNDERSTATE]: member.state,
    [Analytics.VPC_ELIGIBLE]: yesOrNo(member.vpcEligible),
    // Left out rather than empty, since it also goes into a request header.
    ...(personalizedSessionId && { [Analytics.PERSONALIZED_SESSION_ID]: personalizedSessionId }),
  });
}

/**
 * A state of 'NYABC' gives 'NY' as the understate and 'ABC' as the LOB. Without a state both are
 * empty texts.
 */
export function generateTolvaAnalyticsInfo(member: MemberContext, features: ReadonlySet<string>): AnalyticsData {
  return toAnalyticsData({
    ...sharedDefaults(member, features),
    [Analytics.BRAND]: member.marketingBrand,
    // A Tolva state code is the postal code followed by the programme.
    [Analytics.LOB]: member.state?.slice(2),
    [Analytics.PLANTYPE]: member.planCode,
    [Analytics.SUBSCRIBER]: member.accountType,
    [Analytics.UNDERSTATE]: member.state?.slice(0, 2),
  });
}
