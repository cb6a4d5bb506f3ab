export enum CoverageType {
  DENTAL = 'DENTAL',
  DISABILITY = 'DISABILITY',
  EAP = 'EMPLOYEE ASSISTANCE PROGRAM',
  LIFE = 'LIFE',
  MEDICAL = 'MEDICAL',
  PHARMACY = 'PHARMACY',
  SUPPLEMENTAL = 'SUPPLEMENTAL',
  VISION = 'VISION',
}

export enum CoverageStatus {
  ACTIVE = 'Active',
  FUTURE_ACTIVE = 'Future Active',
  INACTIVE = 'Inactive',
}

/** Some back ends write the codes in capitals. One that is missing or that the app does not know is not active. */
export function toCoverageStatus(code: string | undefined): CoverageStatus {
  const known = Object.values(CoverageStatus).find((status) => status.toLowerCase() === code?.toLowerCase());
  return known ?? CoverageStatus.INACTIVE;
}

/** The market segment of a commercial member's coverage. */
export enum MemberUnit {
  INDIVIDUAL = 'IND',
  LARGE_GROUP = 'LG',
  NATIONAL = 'NT',
  SENIOR = 'SNR',
  SENIOR_INDIVIDUAL = 'SNR-IND',
  SMALL_GROUP = 'SM',
  SNR_EGR = 'SNR-EGR',
}

/** The back-end system that holds a member's coverage. */
export enum SourceSystem {
  ACES = 'ACES',
  CHIPS = 'CHIPS',
  CS90 = 'CS90',
  SURNEL = 'SURNEL',
  EYEMED = 'Veskor',
  FCTCR = 'FCTCR',
  FCTS = 'FCTS',
  ISG = 'ISG',
  HARVE = 'HARVE',
  HARVEX = 'HARVEX',
  MWHARVEX = 'MWHARVEX',
  NASCO = 'NASCO',
  PDT = 'PDT',
  PORTEVEX = 'PORTEVEX',
  SECRPMEM = 'SECRPMEM',
  SPS = 'SPS',
  STAR = 'STAR',
  SUDB = 'SUDB',
  MGS = 'MGS',
  MGS20 = 'MGS20',
}

/** Each code restricts a self-service action or marks a state of the account. */
export enum Restriction {
  ASCA_RESTRICTION = 'RVAC',
  CAREGIVER_REATTEST = 'CG_REATTEST',
  CAREGIVER_REQUIRED = 'CAREGIVER_REQUIRED',
  CARE_GIVER_REGISTRATION = 'RVCR',
  COMMUNICATION_PREFERENCE_CHANGE_REQUEST = 'RVCP',
  CROSSOVER_GM = 'COID',
  DIGITAL_ID_CARD_REQUEST = 'RVDI',
  EMAIL_ID_CARD = 'EMAIL_ID_CARD',
  EMAIL_NOT_REQUIRED = 'EMAIL_NOT_REQUIRED',
  HIPAA = 'MHFS',
  HOME_ADDRESS_CHANGE = 'RVHC',
  ID_CARD_REQUEST = 'RVIR',
  MAILING_ADDRESS_CHANGE = 'RVMC',
  MAIL_ID_CARD = 'MAIL_ID_CARD',
  MEMBER_HANDBOOK_REQUEST = 'RVHR',
  NO_ARN = 'NO_ARN',
  NO_CARE_COORDINATOR = 'NO_CARE_COORDINATOR',
  NO_SEC_COMMTYPE = 'NO_SEC_COMMTYPE',
  PCP_CHANGE = 'RVPC',
  PHARMACY = 'PHARMACY',
  POWER_ACCOUNT_RESTRICTION = 'RVPA',
  PREMIUM_BILLING = 'RVPB',
  PROVIDER_DIRECTORY_REQUEST = 'RVPR',
  RESTRICTION_GRID_VIOLATION = 'RGV',
  SRI = 'MHSR',
  TCC_SSO_RESTRICTION = 'TCC_SSO_RESTRICTION',
  TELEPHONE_CHANGE = 'RVTC',
  UPDATE_ARN = 'UPDATE_ARN',
  UPDATE_PHONE_NUMBER = 'UPDATE_PHONE_NUMBER',
  VIEW_ID_CARD = 'VIEW_ID_CARD',
}
