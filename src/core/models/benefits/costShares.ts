/** The back end's benefit keys and names are lower-cased and stripped of white space before they meet these. */
export enum BenefitCode {
  CARRYOVER_AMOUNT = 'carryoveramount',
  CARRYOVER_MAXIMUM = 'carryovermaximum',
  CARRYOVER_THRESHOLD = 'carryoverthreshold',
  CARRYOVER_TOTAL = 'carryovertotal',
  COINSURANCE = 'coinsurance',
  COPAYMENT = 'copayment',
  COPAYMENT_MAXIMUM = 'copaymentmaximum',
  DEDUCTIBLE = 'deductible',
  MISCELLANEOUS = 'miscellaneous',
  OUT_OF_POCKET = 'outofpocket',
  OUT_OF_POCKET_MAXIMUM = 'outofpocketmax',
  SERVICE_DEDUCTIBLE = 'servicedeductible',
  UP_FRONT_DEDUCTIBLE = 'upfrontdeductible',
}

export enum NetworkType {
  IN_NETWORK = 'IN_NETWORK',
  OUT_NETWORK = 'OUT_NETWORK',
}

export const inNetworkCodes: ReadonlySet<string> = new Set(['INN', 'TIER1', 'TIER2']);

export const outOfNetworkCodes: ReadonlySet<string> = new Set(['OON']);

/** The state of one step of the plan progress. */
export enum PlanStatus {
  COMPLETE = 'COMPLETE',
  INCOMPLETE = 'INCOMPLETE',
}

/** Descriptions of the cost-share rows that have an icon of their own. */
export enum CostShareType {
  EMERGENCY_ROOM = 'Emergency Room',
  EXAM_VISIT = 'Exam Visit',
  URGENT_CARE_CENTER = 'Urgent Care Center',
}

export enum CostShareContentType {
  EMPTY = 'EMPTY',
  NOT_COVERED = 'NOT_COVERED',
}

export enum CostShareValues {
  NOT_COVERED = 'Not Covered',
}

export enum CostShareCoverageCode {
  FAMILY = 'FAMILY',
}

export enum BenefitType {
  COINSURANCE = 'COINSURANCE',
  COPAYMENT = 'COPAYMENT',
  DEDUCTIBLE = 'DEDUCTIBLE',
  OUT_OF_POCKET_MAXIMUM = 'OUT_OF_POCKET_MAXIMUM',
}
