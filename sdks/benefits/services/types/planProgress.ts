import type { DateTime } from 'luxon';

import type { Benefits } from '@core/models';

export interface AccumulatorProgress {
  benefitCode: string;
  /** `remaining` and `total` are then not numbers. */
  hasUnlimitedLimitAndRemaining: boolean;
  isZeroDeductible: boolean;
  isZeroOutOfPocket: boolean;
  /** Absent on the family's own accumulator. */
  memberCode?: string;
  name: string;
  /** 0 to 100. */
  planPercentage: number;
  remaining: number;
  spent: number;
  total: number;
  value: number | string;
}

/** One network at one coverage level. */
export interface NetworkProgress {
  /** `code` is the network's, `description` its display name and `name` the coverage level. */
  benefitOption: { code: string; description: string; name: string };
  costShare: AccumulatorProgress[];
  /** "FAMILY" or "INDIVIDUAL". */
  costShareCode: string;
  coverageLevel: string;
  familyLimitReached: boolean;
  networkName: string;
}

export interface BenefitProgress {
  appliesTo?: string[];
  benefitBoundaryConditions: { negativeDeductible: boolean; zeroOutOfPocketMax: boolean };
  /** `code` is compared with `Benefits.BenefitCode`. */
  benefitCode: { code: string; description?: string; name: string };
  costShareIncludes?: string[];
  networks: NetworkProgress[];
}

export interface PlanProgress {
  benefits: BenefitProgress[];
  contractCode?: string;
  plansCovered: string[];
}

export interface PlanPhase {
  description: string;
  name: string;
  status: Benefits.PlanStatus;
}

export interface PlanProgressMember {
  dateOfBirth: DateTime;
  firstName: string;
  lastName: string;
  memberCode: string;
}

export interface PlanProgressData {
  members?: PlanProgressMember[];
  planProgress: PlanProgress;
  plans?: PlanPhase[];
}

export interface NssPlanProgressRequest {
  contractuid: string;
  coverageKey: string;
  isFamily?: boolean;
  planProgressCode?: string;
  selectedMbrUid?: string;
}

/** Amounts as the back end writes them. */
interface PlanLevelAccumulator {
  accumulatedAmount?: number | string;
  limit?: number | string;
  remainingAmount?: number | string;
}

export interface PlanLevel {
  accumulator?: PlanLevelAccumulator;
  benefitCode: string;
  description: string;
  familyLimitReached: boolean;
  name: string;
}

export interface MemberPlanLevels {
  /** Limits outside the sequence, such as a pharmacy deductible. */
  additionalLevels?: PlanLevel[];
  /** The phases of the plan year, in order. */
  levels?: PlanLevel[];
}

export interface PlanLevelMemberData {
  members?: { firstName: string; mbrUid: string; memberCode: string }[];
  /** By member code. The code that is no member's is the family's. */
  planInfo: Partial<Record<string, MemberPlanLevels>>;
}

export interface PlanLevelInformation {
  coveredBenefits?: { benefitCode: { code: string }; costShareIncludes?: string[] }[];
  planLevels: PlanLevelMemberData;
  /** Only on plans whose maximum starts again every quarter. */
  quarterlyOutOfPocket?: PlanLevel;
}
