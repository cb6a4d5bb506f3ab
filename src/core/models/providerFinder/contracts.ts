export enum ContractStatus {
  ACTIVE = 'A',
  BOTH = 'B',
  FUTURE = 'F',
}

/** The find-care feature codes of a contract. */
export enum TavrinFeatures {
  ENABLE_PHARMACY_SSO = 'ENABLE_PHARMACY_SSO',
  HAS_CVS_DIRECT = 'HAS_CVS_DIRECT',
  HAS_EYC = 'HAS_EYC',
  HAS_HEALTH_SYSTEM = 'HAS_HEALTHSYSTEM',
  HAS_ONLINE_CLAIM_PELLIVER = 'HAS_ONLINE_CLAIM_PELLIVER',
  HAS_ONLINE_CLAIM_SUBMIT = 'HAS_ONLINE_CLAIM_SUBMIT',
  HAS_ONLY_PRESCRIPTION_DRUG_PLAN = 'HAS_ONLY_PDP',
  HAS_STUDENT_PLAN = 'HAS_STUDENT_PLAN',
  MEDICARE_ADVANTAGE = 'HAS_MEDADV',
  MEDICARE_SUPPLEMENT = 'HAS_MEDSUPP',
  SUPPRESS_DDS_BENEFITDETAILS = 'SUPPRESS_DDS_BENEFITDETAILS',
  SUPPRESS_DDS_BENEFITSUMMARY = 'SUPPRESS_DDS_BENEFITSUMMARY',
  SUPPRESS_DDS_ELIGIBILITY = 'SUPPRESS_DDS_ELIGIBILITY',
  SUPPRESS_SERVICE_LIMITS = 'SUPPRESS_SERVICELIMITS',
}

export enum SuppressedContractFeature {
  MEDICARE_SUPPLEMENT = 'HAS_MEDSUPP',
}

export enum CoverageTypeCode {
  RETAIL = 'Retail',
}

export enum MemberStatus {
  TERMED = 204,
}

export enum CoverageStatus {
  ACTIVE = 'ACTIVE',
}

export enum RelationshipCode {
  DEPENDENT = 'DEPENDENT',
  SPOUSE = 'SPOUSE',
  SUBSCRIBER = 'SUBSCRIBER',
}

export enum HPPProgramCode {
  HPP50_LG = 'HPP50-LG',
  HPP50_NAT = 'HPP50-NAT',
  HPP50_SG = 'HPP50-SG',
}

export enum PCPIndicator {
  PCP_NOT_REQUIRED = 'PCP_NOT_REQUIRED',
  PCP_OPTIONAL = 'PCP_OPTIONAL',
  PCP_REQUIRED = 'PCP_REQUIRED',
}

/** The default reason code of a PCP change, by the member's source system. */
export enum SourceSystemReasonCode {
  MGS = '30',
  MWHARVEX = 'MBRQ',
  NASCO = '249',
  OTHER = '99',
}

export enum PcpValidationErrorCategory {
  OTHER_PHYSICIAN = 'OTHER_PHYSICIAN',
  PROBLEM = 'PROBLEM',
  TEMPORARY = 'TEMPORARY',
}
