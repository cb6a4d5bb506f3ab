export enum LevelType {
  BOTH = 'B',
  MONTHLY = 'M',
  TRANSACTIONAL = 'T',
}

export enum EobMonthlyAccessibility {
  ACCESSIBLE = 'O',
  NOT_ACCESSIBLE_TYPE_N = 'N',
  NOT_ACCESSIBLE_TYPE_Y = 'Y',
}

export enum EobClaimCoverageType {
  DENTAL = 'D',
  MEDICAL = 'M',
  VISION = 'V',
}

export enum EobType {
  HEALTH_CARE_SUMMARY = 'HCS',
  REIMBURSEMENT_CHECK = 'REIMB',
}

export enum TransactionType {
  CHECK = 'CHECK',
  ELECTRONIC_FUND_TRANSFER = 'EFT',
  HEALTH_CARE_SUMMARY = 'HCS',
}
