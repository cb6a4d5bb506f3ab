export enum MemberType {
  DEPENDENT = 'DEPENDENT',
  HEAD_OF_HOUSEHOLD = 'HEAD_OF_HOUSEHOLD',
}

export enum AccessStatus {
  APPROVED = 'APPROVED',
  DENIED = 'DENIED',
  PENDING = 'PENDING',
  REQUESTING_ACCESS = 'REQUESTING_ACCESS',
  REVOKED = 'REVOKED',
  UNLINKED = 'UNLINKED',
}

/** The outcome of adding a family member. */
export enum DependentActionStatus {
  API_ERROR = 'api_error',
  APPROVED = 'approved',
  INFORMATION_MISMATCH = 'information_mismatch',
  NOT_AUTHORIZED = 'not_authorized',
  PENDING = 'pending',
  /** The answer was lost, and nothing tells whether the request arrived. */
  UNSETTLED = 'unsettled',
}

export enum ErrorType {
  GET_FAMILY_ACCOUNT_ERROR = 'GET_FAMILY_ACCOUNT_ERROR',
  SWITCH_FAMILY_ACCOUNT_ERROR = 'SWITCH_FAMILY_ACCOUNT_ERROR',
}

export enum AcknowledgementType {
  FAMILY_LINK_INTERSTITIAL = 'FAMILY_LINK_INTERSTITIAL',
  FAMILY_LINK_INVITATION_ACCEPT_DECLINE = 'FAMILY_LINK_INVITATION_ACCEPT_DECLINE',
  FAMILY_LINK_INVITATION_REMIND_LATER = 'FAMILY_LINK_INVITATION_REMIND_LATER',
}

export interface FamilyMemberAddress {
  city: string;
  stateName: string;
  streetAddress1: string;
  streetAddress2?: string;
  zipCode: string;
}

interface FamilyMemberName {
  firstName: string;
  initials: string;
  lastName: string;
  name: string;
}

export interface DependentInfo extends FamilyMemberName {
  type: MemberType.DEPENDENT;
  accessStatus?: AccessStatus;
  address?: FamilyMemberAddress;
  age?: number;
  hasChangedStatus?: boolean;
  headOfHouseholdName?: string;
  healthCareId: string;
}

export interface HeadOfHouseholdInfo extends FamilyMemberName {
  type: MemberType.HEAD_OF_HOUSEHOLD;
  dependents?: DependentInfo[];
}

export interface FamilyAccountDetails {
  memberInfo: DependentInfo | HeadOfHouseholdInfo;
}
