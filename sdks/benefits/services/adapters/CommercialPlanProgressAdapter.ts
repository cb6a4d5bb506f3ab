/*
 * Converts plan progress replies into benefits with spent, remaining and total amounts, plus the
 * phases of the plan. A dental reply takes precedence and is flattened into the same network form
 * as the usual one, so both go through transformBenefit and from there to transformNetwork and
 * transformAccums. Amounts that are words become NaN, and much of the logic relies on how NaN
 * compares.
 */
import { readAmount, readDay } from '@core/format';
import { Benefits } from '@core/models';

import { areEqualStrings, getLabelFromContent, getValueFromContent } from '../../utils/costShares/lookups';
import { getPercentage } from '../../utils/costShares/values';
import { emptyPlanProgress } from '../emptyResults';
import type {
  AccumulatorProgress,
  BenefitProgress,
  NetworkProgress,
  PlanPhase,
  PlanProgressData,
  PlanProgressMember,
} from '../types';
import type {
  PlanProgressResponse,
  WireCoveredBenefit,
  WireDentalBenefit,
  WirePlanStep,
  WireProgressCostShare,
  WireProgressMember,
  WireProgressNetwork,
} from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';
import { toBenefitCode } from './summary';

const { COPAYMENT_MAXIMUM, DEDUCTIBLE, OUT_OF_POCKET_MAXIMUM } = Benefits.BenefitCode;
const { COMPLETE, INCOMPLETE } = Benefits.PlanStatus;

const UNLIMITED = 'unlimited';
const NOT_APPLICABLE = 'not applicable';

/** Not a number for "Unlimited" and its like, so that it fails every comparison. */
const toNumber = (amount: number | string | undefined) => readAmount(amount) ?? Number.NaN;

/**
 * Matches the whole text in any case: "Unlimited" and "Not Applicable" count, a longer phrase
 * containing them does not.
 */
const hasNoLimit = (amount: number | string) => [UNLIMITED, NOT_APPLICABLE].includes(String(amount).toLowerCase());
const isFamilyLevel = ({ coverageCd }: WireProgressCostShare) =>
  areEqualStrings(coverageCd, Benefits.CostShareCoverageCode.FAMILY);

function getPlanMemberInfo({ dob, firstNm, lastNm, mbrCd }: WireProgressMember): PlanProgressMember {
  return { dateOfBirth: readDay(dob), firstName: firstNm, lastName: lastNm, memberCode: mbrCd };
}

/**
 * A covered benefit without appliesTo counts for every code, while one with an empty list counts
 * for none.
 */
function transformBenefitLabels(coveredBenefits: WireCoveredBenefit[], code: string): string[] {
  return coveredBenefits
    .filter(({ appliesTo }) => appliesTo?.some((other) => areEqualStrings(other, code)) ?? true)
    .map(({ desc }) => desc);
}

/**
 * Looks across the cost shares of all networks, but only at the first accumulator of each. One
 * match is enough to set a flag.
 */
function transformBoundaryConditions(code: string, networks: WireProgressNetwork[]) {
  const limits = networks
    .flatMap(({ costShare = [] }) => costShare)
    .map(({ accums, value = '' }) => ({
      limit: toNumber(value),
      remaining: toNumber(accums?.[0]?.remaining),
    }));
  // A deductible of 500 with 550 spent has -50 remaining and is negative. An out-of-pocket limit
  // of 3000 with 0 remaining is used up, while a limit of 0 with 0 remaining was never there to
  // use. A missing remaining amount is NaN and sets neither flag.
  return {
    negativeDeductible: areEqualStrings(code, DEDUCTIBLE) && limits.some(({ remaining }) => remaining < 0),
    zeroOutOfPocketMax:
      areEqualStrings(code, OUT_OF_POCKET_MAXIMUM) &&
      limits.some(({ limit, remaining }) => remaining === 0 && limit !== 0),
  };
}

/**
 * Something must have been spent, so an untouched family limit of 0 does not count as reached.
 */
function transformFamilyLimitReached({ costShare = [] }: WireProgressNetwork): boolean {
  return costShare
    .filter(isFamilyLevel)
    .flatMap(({ accums = [] }) => accums)
    .some(({ accumulated, remaining }) => toNumber(accumulated) > 0 && toNumber(remaining) <= 0);
}

function transformAccums(
  { accums = [], benefitOptionNm, value = '' }: WireProgressCostShare,
  code: string,
  isPharmacy: boolean,
): AccumulatorProgress[] {
  // Cents of the limit are dropped before the percentage is taken: "$1,500.75" becomes 1500, so
  // 375 spent is 25%. An unlimited value stays NaN.
  const total = Math.trunc(toNumber(value));
  // For pharmacy the truncated total decides, so a limit below one counts as zero. Elsewhere the
  // exact value decides, and a missing one counts as zero.
  const hasZeroLimit = (isPharmacy ? total : toNumber(value || '0')) === 0;
  return accums.map(({ accumulated, limit = '', mbrCd, remaining }) => {
    // All three amounts must be zero: a limit of 3000 that is used up also has 0 remaining, but is
    // no zero limit.
    const isZero = hasZeroLimit && toNumber(remaining) === 0 && toNumber(accumulated) === 0;
    return {
      benefitCode: code,
      hasUnlimitedLimitAndRemaining: hasNoLimit(remaining) && hasNoLimit(limit),
      isZeroDeductible: isZero && areEqualStrings(code, DEDUCTIBLE),
      isZeroOutOfPocket: isZero && areEqualStrings(code, OUT_OF_POCKET_MAXIMUM),
      memberCode: mbrCd || undefined,
      name: benefitOptionNm,
      planPercentage: getPercentage(toNumber(accumulated), total),
      remaining: toNumber(remaining),
      spent: toNumber(accumulated),
      total,
      value,
    };
  });
}

export class CommercialPlanProgressAdapter extends BenefitsAdapter {
  transformResponse(body: PlanProgressResponse & { coverageCode?: Benefits.CoverageTypeCode }): PlanProgressData {
    const { ddsPlanProgressReply: dental, planProgressReply: reply } = body;
    // An empty dental list is enough to take this branch. The usual reply is then ignored, and the
    // result has no plan phases.
    if (dental?.benefit) {
      return {
        members: dental.member?.map(getPlanMemberInfo),
        planProgress: {
          benefits: dental.benefit.map((benefit) => this.transformDentalBenefit(benefit)),
          plansCovered: [],
        },
      };
    }
    // Returns the shared constant itself, so callers must not change it. An empty benefit list
    // goes on, and can still yield members and phases.
    if (!reply?.benefit) return emptyPlanProgress;

    const { benefitDescription, pharmacybenefits } = this.context.content.benefitShareContent;
    const { coveredBenefits = [], planAtGlance } = reply;
    const isPharmacy = body.coverageCode === Benefits.CoverageTypeCode.PHARMACY;
    // The covered benefits are matched against the code as received, while transformBenefit
    // converts it for its own use.
    const benefits = reply.benefit.map(({ cd, network = [] }) => ({
      ...this.transformBenefit(cd, network, isPharmacy ? pharmacybenefits : benefitDescription, isPharmacy),
      costShareIncludes: transformBenefitLabels(coveredBenefits, cd),
    }));
    return {
      members: reply.member?.map(getPlanMemberInfo),
      planProgress: { benefits, contractCode: reply.contractCd, plansCovered: coveredBenefits.map(({ desc }) => desc) },
      plans: planAtGlance?.planInfo && this.transformPlanInformation(planAtGlance.planInfo),
    };
  }

  /**
   * Groups, coverage levels and members are flattened away, and a missing level adds nothing. The
   * two descriptive fields are read from the first group alone, and are undefined when there is
   * none.
   */
  private transformDentalBenefit({ benefitCd, groups = [] }: WireDentalBenefit): BenefitProgress {
    const networks = groups
      .flatMap(({ coverageLevel = [] }) => coverageLevel)
      .flatMap(({ members = [] }) => members)
      .flatMap((member) => member.networks ?? []);
    return {
      ...this.transformBenefit(
        benefitCd,
        networks,
        this.context.content.surnelDentalSystemPlanProgress.headerDescription,
      ),
      appliesTo: groups[0]?.appliesTo,
      costShareIncludes: groups[0]?.includes,
    };
  }

  private transformBenefit(
    wireCode: string,
    networks: WireProgressNetwork[],
    descriptions: Partial<Record<string, string>>,
    isPharmacy = false,
  ): BenefitProgress {
    // The code must be converted first, because the checks for deductible and out-of-pocket
    // maximum compare it with the app's own codes.
    const code = toBenefitCode(wireCode);
    const name = getLabelFromContent(code, this.context.content.benefitShareContent.benefitCode, code);
    return {
      benefitBoundaryConditions: transformBoundaryConditions(code, networks),
      benefitCode: { code, description: getValueFromContent(code, descriptions), name },
      networks: networks.flatMap((network) => this.transformNetwork(network, code, isPharmacy)),
    };
  }

  /**
   * Gives one entry for each cost share rather than for each network, so a network without cost
   * shares disappears. The whole network is needed to see whether a family share beside an
   * individual one is met.
   */
  private transformNetwork(network: WireProgressNetwork, code: string, isPharmacy: boolean): NetworkProgress[] {
    const { benefitOptionNamesMap } = this.context.content.planProgress;
    return (network.costShare ?? []).map((costShare) => {
      const { benefitOptionDesc, benefitOptionNm, coverageCd, coverageLevel } = costShare;
      const networkName = getLabelFromContent(benefitOptionDesc, benefitOptionNamesMap, benefitOptionDesc);
      return {
        benefitOption: { code: benefitOptionNm, description: networkName, name: coverageLevel },
        costShare: transformAccums(costShare, code, isPharmacy),
        costShareCode: coverageCd,
        coverageLevel,
        familyLimitReached: !isFamilyLevel(costShare) && transformFamilyLimitReached(network),
        networkName,
      };
    });
  }

  private transformPlanInformation(steps: WirePlanStep[]): PlanPhase[] {
    const { phaseDescriptions, planPaysCopay, progressIndicator } = this.context.content.planAtGlance;
    // An out-of-pocket maximum among the steps changes three things: the copayment maximum is left
    // out, its completion completes every listed phase, and the last phase gets another
    // description.
    const maximum = steps.find(({ key }) => areEqualStrings(key, OUT_OF_POCKET_MAXIMUM));
    const hasMaximum = maximum !== undefined;
    const phases = steps
      .filter(({ key }) => !(hasMaximum && areEqualStrings(key, COPAYMENT_MAXIMUM)))
      .map(({ desc = '', key, levelCompleted }) => {
        // Content keys have no punctuation, spaces or underscores, so a key such as "Out_Of-Pocket
        // Max" is looked up as "OutOfPocketMax". Without an entry, the step's own desc and key are
        // shown.
        const code = key.replace(/[\W_]/g, '');
        return {
          description: getLabelFromContent(code, phaseDescriptions, desc),
          name: getLabelFromContent(code, progressIndicator, key),
          status: levelCompleted || maximum?.levelCompleted ? COMPLETE : INCOMPLETE,
        };
      });
    const description = hasMaximum ? progressIndicator.planPaysDescription : planPaysCopay;
    // The phase in which the plan pays is appended last and is never marked complete, even when
    // the maximum is met.
    return [...phases, { description, name: progressIndicator.planPays, status: INCOMPLETE }];
  }
}
