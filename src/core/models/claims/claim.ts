export enum ClaimType {
  MEDICAL = 'MEDICAL',
  PHARMACY = 'PHARMACY',
}

/** A claim's class code. */
export enum ClaimTypeCode {
  DENTAL = 'DENTAL',
  MEDICAL = 'MEDICAL',
  PHARMACY = 'PHARMACY',
  VISION = 'VISION',
}

export type ClaimListName = 'dental' | 'medical' | 'pharmacy' | 'vision';

/** The list in which a claim of each class is placed. */
export const typeCodeMap: Readonly<Partial<Record<string, ClaimListName>>> = {
  [ClaimTypeCode.DENTAL]: 'dental',
  [ClaimTypeCode.MEDICAL]: 'medical',
  [ClaimTypeCode.PHARMACY]: 'pharmacy',
  [ClaimTypeCode.VISION]: 'vision',
};

export enum ClaimSubTypeCode {
  INSTITUTIONAL = 'INSTITUTIONAL',
}

export enum ClaimStatus {
  ADJUDICATED = 'ADJUDICATED',
  APPROVED = 'APPROVED',
  DENIED = 'DENIED',
  PENDING = 'PENDING',
  UNKNOWN = 'UNKNOWN',
}

export enum ClaimStatusCode {
  ADJUDICATED = 'ADJD',
  APPROVED = 'APRVD',
  DENIED = 'DND',
  PENDING = 'PEND',
  UNKNOWN = 'UNK',
}

export const statusCodeMap: Readonly<Partial<Record<string, ClaimStatus>>> = {
  [ClaimStatusCode.ADJUDICATED]: ClaimStatus.ADJUDICATED,
  [ClaimStatusCode.APPROVED]: ClaimStatus.APPROVED,
  [ClaimStatusCode.DENIED]: ClaimStatus.DENIED,
  [ClaimStatusCode.PENDING]: ClaimStatus.PENDING,
  [ClaimStatusCode.UNKNOWN]: ClaimStatus.UNKNOWN,
};

export enum ClaimsFilterByDateOption {
  LAST_30_DAYS = 'LAST_30_DAYS',
  LAST_3_MONTHS = 'LAST_3_MONTHS',
  LAST_6_MONTHS = 'LAST_6_MONTHS',
  LAST_12_MONTHS = 'LAST_12_MONTHS',
  LAST_24_MONTHS = 'LAST_24_MONTHS',
}
