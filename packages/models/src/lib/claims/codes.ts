/**
 * Holds the codes that claims and benefit statements share. Schemas compare the values on the
 * right and not the names in code, so changing a value changes which data is accepted.
 */
export enum ClaimType {
  Chiropractic = 'CHIROPRACTIC',
  Dental = 'DENTAL',
  Medical = 'MEDICAL',
  Pharmacy = 'PHARMACY',
  Vision = 'VISION',
}

export enum ClaimStatus {
  Approved = 'APPROVED',
  Denied = 'DENIED',
  InReview = 'IN_REVIEW',
  PartiallyApproved = 'PARTIALLY_APPROVED',
  Pending = 'PENDING',
}

export enum ClaimSubType {
  Facility = 'FACILITY',
  Institutional = 'INSTITUTIONAL',
  Professional = 'PROFESSIONAL',
}

/**
 * A claim may lack this value, which is not the same as being out of network.
 */
export enum PlanNetwork {
  InNetwork = 'IN_NETWORK',
  OutOfNetwork = 'OUT_OF_NETWORK',
}

export enum EobLevelType {
  Both = 'BOTH',
  Monthly = 'MONTHLY',
  Transactional = 'TRANSACTIONAL',
}

export enum EobSubType {
  Check = 'CHECK',
  HealthCareSummary = 'HEALTH_CARE_SUMMARY',
  Reimbursement = 'REIMBURSEMENT',
}

/** How a member wants to be reached about a submission. */
export enum ContactType {
  Email = 'EMAIL',
  Phone = 'PHONE',
}

/**
 * Written in small letters, unlike the 'EMAIL' of ContactType, so the two can't stand in for each
 * other.
 */
export enum TelecomType {
  Email = 'email',
}
