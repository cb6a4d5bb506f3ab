import type { Address, PhoneType, Profile } from '@core/models';

export interface ProfileAddress extends Address {
  addressId?: string;
  country?: string;
  latitude?: number;
  longitude?: number;
  /** An `AddressType`, or another code of the back end. */
  type: string;
}

export interface ProfileEmail {
  email: string;
  emailUid: string;
}

type ByPhoneType = Partial<Record<PhoneType.MOBILE | PhoneType.PRIMARY, string>>;

export interface ProfilePhoneNumbers {
  contactUids: ByPhoneType;
  numbers: ByPhoneType;
}

export interface PreferredName {
  name: string;
}

export interface ContactMethod {
  code: Profile.ContactPointSystem;
  description?: string;
  /** The contact that the mail goes to. Only a selected method has one. */
  id?: string;
  name: string;
  selected: boolean;
}

export interface PreferenceInfo {
  description: string;
  id?: string;
  name?: string;
  type: Profile.PreferenceType;
}

export interface CommunicationPreferenceItem {
  allowClearSelection: boolean;
  contactMethods: ContactMethod[];
  defaulted: boolean;
  preference: PreferenceInfo;
}

export interface CommunicationPreferences {
  preferences: CommunicationPreferenceItem[];
}

export interface ViewableMember {
  dateOfBirth: string;
  firstName: string;
  lastName: string;
  userId: string;
}

export interface AdditionalInsurance {
  carrierName?: string;
  insuranceType: Profile.AdditionInsuranceType;
  /** The entry has not been sent yet. */
  isNewInsurance?: boolean;
  policyId?: string;
  policyStartDate?: string;
  policyType?: string;
  subscriberDateOfBirth?: string;
  subscriberId?: string;
  subscriberName?: string;
  subscriberRelationship?: string;
  whoOnPlanPregnantDOB?: string;
  whoOnPlanPregnantName?: string;
}

/** Where the review of a member's other health insurance stands. */
export enum OhiCaseStatus {
  OPEN_CASE_UPDATE = 'Open-CaseUpdate',
  OPEN_REVIEW_INTAKE = 'Open-ReviewIntake',
  RESOLVED_AUTOCLOSELINK = 'Resolved-AutoCloseLink',
  RESOLVED_COMPLETED = 'Resolved-Completed',
}

/** Why there is no other insurance to list. */
export enum CobOnFileInfo {
  NO_ACTIVE_RECORDS = 'NO_ACTIVE_RECORDS',
  SERVICE_NA = 'SERVICE_NA',
}

export interface CoordinationOfBenefitsDetails {
  cases: { carrierName?: string; policyId?: string; status: OhiCaseStatus }[];
  onFileInfo?: CobOnFileInfo;
}

export interface MedicalProfile {
  allergies: string[];
  conditions: string[];
}
