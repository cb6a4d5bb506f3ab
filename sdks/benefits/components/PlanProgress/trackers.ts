import { formatDate, getFullName, namesAmong, readAmount } from '@core/format';
import { Benefits } from '@core/models';

import type { AccumulatorProgress, BenefitProgress, PlanProgressMember, SelectedUser } from '../../contract';
import { areEqualStrings } from '../../utils/costShares/lookups';

/** One amount to meet: a network's limit for the family or for one member. */
export interface Tracker extends AccumulatorProgress {
  familyLimitReached: boolean;
  /** Money of earlier years is left for when the plan has paid its most. */
  hasCarryover: boolean;
  isFamily: boolean;
  isOutOfNetwork: boolean;
  memberName?: string;
  networkName: string;
}

/**
 * The answer names members by a code of its own, so the selected one is found by name and birth date. Of several who share
 * both, it can only be the one with amounts. Null if that doesn't tell either.
 */
function findOwnCode(benefits: BenefitProgress[], members: PlanProgressMember[], user: SelectedUser) {
  const namesakes = members.filter((member) => areEqualStrings(getFullName(member), getFullName(user)));
  const twins = namesakes.filter(({ dateOfBirth }) => formatDate(dateOfBirth) === user.dateOfBirth);
  const codes = (twins.length > 0 ? twins : namesakes).map(({ memberCode }) => memberCode);
  if (codes.length < 2) return codes[0];

  const accumulators = benefits.flatMap(({ networks }) => networks.flatMap(({ costShare }) => costShare));
  const [own, another] = codes.filter((code) => accumulators.some(({ memberCode }) => memberCode === code));
  return own !== undefined && another === undefined ? own : null;
}

/** The figures as they are shown. The adapter's total has lost its cents, and any of its amounts may be no number. */
function getAmounts(
  { hasUnlimitedLimitAndRemaining, remaining, spent, value }: AccumulatorProgress,
  familyLimitReached: boolean,
) {
  const total = readAmount(value);
  const paid = spent || 0;
  const left = Number.isNaN(remaining) ? (total ?? 0) - paid : remaining;
  return {
    hasUnlimitedLimitAndRemaining: hasUnlimitedLimitAndRemaining || (total === undefined && Number.isNaN(remaining)),
    remaining: familyLimitReached ? 0 : Math.max(0, left),
    spent: paid,
    total: total ?? paid + left,
  };
}

/** The trackers to show of each benefit, the one that says most about the selected member or family first. */
export function getTrackers(benefits: BenefitProgress[], members: PlanProgressMember[], user: SelectedUser) {
  const ownCode = user.userId ? findOwnCode(benefits, members, user) : undefined;
  const nameOf = namesAmong(members);
  const carryovers = benefits
    .filter(({ benefitCode }) => benefitCode.code === String(Benefits.BenefitCode.CARRYOVER_MAXIMUM))
    .flatMap(({ networks }) => networks.flatMap(({ costShare }) => costShare));
  const rank = ({ isFamily, isOutOfNetwork }: Tracker) =>
    Number(isFamily === Boolean(user.userId)) * 2 + Number(isOutOfNetwork);

  return benefits.map((benefit) => ({
    benefit,
    trackers: benefit.networks
      .flatMap(({ benefitOption, costShare, costShareCode, familyLimitReached, networkName }) =>
        costShare.map((accumulator): Tracker => {
          const member = members.find(({ memberCode }) => memberCode === accumulator.memberCode);
          return {
            ...accumulator,
            ...getAmounts(accumulator, familyLimitReached),
            familyLimitReached,
            hasCarryover:
              benefit.benefitCode.code === 'annual maximum' &&
              carryovers.some(({ memberCode, remaining }) => memberCode === accumulator.memberCode && remaining > 0),
            isFamily: areEqualStrings(costShareCode, Benefits.CostShareCoverageCode.FAMILY),
            isOutOfNetwork: Benefits.outOfNetworkCodes.has(benefitOption.code),
            memberName: member && nameOf(member),
            networkName,
          };
        }),
      )
      .filter(({ isFamily, memberCode }) => isFamily || ownCode === undefined || !memberCode || memberCode === ownCode)
      .sort((a, b) => rank(a) - rank(b)),
  }));
}
