import { formatLabel, getShortName, readAmount } from '@core/format';
import { Benefits } from '@core/models';

import type { BenefitsContent } from '../../content';
import type { PlanLevel, PlanLevelInformation, PlanLevelMemberData, PlanPhase, SelectedUser } from '../../contract';

const OUT_OF_POCKET_MAXIMUM: string = Benefits.BenefitCode.OUT_OF_POCKET_MAXIMUM;

type Texts = BenefitsContent['medicalPlanAtGlance'];

export interface ProgressDetails extends PlanPhase {
  benefitCode: string;
  familyLimitReached: boolean;
  limit?: number;
  progress: number;
  remaining?: number;
  spent?: number;
}

export function getProgressDetails({ accumulator = {}, ...level }: PlanLevel): ProgressDetails {
  const limit = readAmount(accumulator.limit);
  const spent = readAmount(accumulator.accumulatedAmount);
  // Back ends leave out what can be worked out.
  const remaining =
    readAmount(accumulator.remainingAmount) ?? (level.familyLimitReached ? 0 : limit && limit - (spent ?? 0));
  // Two missing amounts are equal, but a word such as "Unlimited" is no limit to meet.
  const isMet =
    limit === undefined
      ? accumulator.limit === undefined && accumulator.accumulatedAmount === undefined
      : spent === limit || (limit > 0 && (spent ?? 0) > limit);
  return {
    ...level,
    limit,
    progress: (spent ?? 0) / (limit || 1),
    remaining,
    spent,
    status: isMet || level.familyLimitReached ? Benefits.PlanStatus.COMPLETE : Benefits.PlanStatus.INCOMPLETE,
  };
}

/** The phases of the year. A member who has met the out-of-pocket maximum has left all of them behind. */
export function getPhases(levels: PlanLevel[]): ProgressDetails[] {
  const phases = levels.map(getProgressDetails);
  const hasMetMaximum = phases.some(
    ({ benefitCode, familyLimitReached, limit, status }) =>
      benefitCode === OUT_OF_POCKET_MAXIMUM &&
      status === Benefits.PlanStatus.COMPLETE &&
      // A maximum of 0 is none.
      (familyLimitReached || Boolean(limit)),
  );
  return hasMetMaximum ? phases.map((phase) => ({ ...phase, status: Benefits.PlanStatus.COMPLETE })) : phases;
}

/** Where a member is who has met every limit. */
export function getLastPhase(
  levels: { benefitCode: string }[],
  { planPays, planPaysDescription }: BenefitsContent['planAtGlance']['progressIndicator'],
): ProgressDetails[] {
  if (!levels.some(({ benefitCode }) => benefitCode === OUT_OF_POCKET_MAXIMUM)) return [];
  return [
    {
      benefitCode: '',
      description: planPaysDescription,
      familyLimitReached: false,
      name: planPays,
      progress: 0,
      status: Benefits.PlanStatus.INCOMPLETE,
    },
  ];
}

export function getMemberPlanLevelInformation(
  user: Pick<SelectedUser, 'lastName' | 'userId'>,
  { members = [], planInfo }: PlanLevelMemberData,
  content: Pick<Texts, 'family'>,
) {
  const member = members.find((candidate) => candidate.mbrUid === user.userId);
  const code =
    member?.memberCode ?? Object.keys(planInfo).find((key) => !members.some(({ memberCode }) => memberCode === key));
  return {
    planInfo: (code === undefined ? undefined : planInfo[code]) ?? {},
    selectedUser: member ? getShortName({ ...user, firstName: member.firstName }) : content.family,
  };
}

/** What counts towards each level. It is only worth saying on a plan with limits outside the levels. */
export function getPlanLevelBenefitDescriptions(
  additionalItems: { name: string }[],
  planLevels: { benefitCode: string }[],
  coveredBenefits: PlanLevelInformation['coveredBenefits'],
  content: Pick<Texts, 'benefitIncludes'>,
) {
  return planLevels
    .filter(({ benefitCode }) => benefitCode)
    .map(({ benefitCode }) => {
      const own = coveredBenefits?.find(
        (benefit) => benefit.benefitCode.code === benefitCode && benefit.costShareIncludes,
      )?.costShareIncludes;
      const additional = benefitCode === OUT_OF_POCKET_MAXIMUM ? additionalItems.map(({ name }) => name) : [];
      const benefitIncludes = own && additionalItems.length > 0 ? [...own, ...additional].join(', ') : '';
      return {
        benefitCode,
        benefitDescription: benefitIncludes ? formatLabel(content.benefitIncludes, { benefitIncludes }) : undefined,
      };
    });
}
