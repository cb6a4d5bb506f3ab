/** Keys of a person's identifier map. */
export enum ID {
  ENCRYPTED_MCID = 'ENCRYPTED_MCID',
  HCID = 'HCID',
  MCID = 'MCID',
  MEDICAID_ID = 'MEDICAID_ID',
  MEMBER_ID = 'MEMBER_ID',
  SBR_UID = 'SBR_UID',
}

export enum AddressType {
  ALTERNATE = 'ALTERNATE_ADDRESS',
  CUSTOM = 'CUSTOM',
  DEFAULT = 'DEFAULT_ADDRESS',
  GENERAL = 'GEN',
  HOME = 'HOME',
  MAILING = 'MAILING_ADDRESS',
  PHARMACY = 'PBM',
  TEMPORARY = 'TEMPORARY_ADDRESS',
  WORK = 'WORK',
}

export enum AddressStatus {
  ACTIVE = 'ACTIVE',
  EXPIRES = 'EXPIRES',
  INACTIVE = 'INACTIVE',
}

export interface Address {
  city?: string;
  county?: string;
  /** Two-letter postal code. */
  state?: string;
  stateName?: string;
  streetAddress1?: string;
  streetAddress2?: string;
  zipCode?: string;
}

export enum EmailType {
  PHARMACY = 'PHARMACY',
  SECURITY = 'SECURITY',
}

export enum PhoneType {
  ACCOUNT_RECOVERY = 'ACCOUNT_RECOVERY',
  MOBILE = 'MOBILE',
  PRIMARY = 'PRIMARY',
  SECONDARY = 'SECONDARY',
}

export enum PhoneConsentStatus {
  CONSENT = 'CONSENT',
  DO_NOT_CALL = 'DNC',
  NOT_STATED = 'NOT STATED',
  REASSIGNED = 'RND',
  WRONG_NUMBER = 'WRONG NUMBER',
}

export enum PhoneCountryCode {
  US = '+1',
}

export enum ContactInfoType {
  EMAIL = 'EMAIL',
  PHONE = 'PHONE',
}

export enum ContactInfoSubType {
  EMAIL = 'EMAIL',
  TEXT = 'TEXT',
  VOICE = 'VOICE',
}

export function getContactInfoType(subType: string | undefined): ContactInfoType {
  return subType === ContactInfoSubType.EMAIL ? ContactInfoType.EMAIL : ContactInfoType.PHONE;
}

export enum Gender {
  FEMALE = 'Female',
  MALE = 'Male',
}

export enum GenderCode {
  FEMALE = 'F',
  MALE = 'M',
}

export enum Salutation {
  DR = 'Dr',
  MR = 'Mr',
  MRS = 'Mrs',
  MS = 'Ms',
}
