import type { Auth } from '@core/models';

import type { CommercialContactRecord, TolvaContactRecord } from '../otpContacts';

/** The `code` of an error body. */
export enum RegistrationErrorCode {
  ACTIVATION_CODE_EXPIRED = 'ACTIVATION_CODE_EXPIRED',
  ALREADY_REGISTERED = 'ALREADY_REGISTERED',
  CONTACT_UID_INVALID = 'CONTACT_UID_INVALID',
  MEMBER_NOT_FOUND = 'MEMBER_NOT_FOUND',
  MULTIPLE_MEMBERS_FOUND = 'MULTIPLE_MEMBERS_FOUND',
  TOKEN_ALREADY_USED = 'TOKEN_ALREADY_USED',
  TOKEN_EXPIRED = 'TOKEN_EXPIRED',
  USERNAME_TAKEN = 'USERNAME_TAKEN',
}

export interface CommercialMemberValidation {
  authenticationType?: { otp?: { contact?: CommercialContactRecord[] } };
  brandCd?: string[];
  email?: string;
  emailUid?: string;
  /** Okta only; the text "true". */
  enforceStrict2FA?: string;
  mfaRiskId?: string;
  multifactor?: boolean | string;
  threatType?: string;
  token?: string;
  /** Only for a member who has an account already. */
  webguid?: string;
}

export interface TolvaMemberValidation {
  caregiverRequired?: boolean;
  memberContactDetails?: TolvaContactRecord[];
  threatAssessment?: { status?: string; suggestedAction?: string };
}

export interface CodeSentResponse {
  contactUid?: string;
  mfaDeviceId?: string;
  mfaUserId?: string;
}

export interface CodeCheckResponse {
  count?: number | string;
  email?: string;
  failureReason?: string;
  fingerprint?: string;
  token?: string;
  /** The text "false" for a refusal. */
  valid?: string;
}

export interface AccountCheckResponse {
  /** The text "true" when the name and the password are acceptable. */
  status?: string;
}

export interface AccountCreationResponse {
  token?: string;
  userNm?: string;
  webguid?: string;
}

export interface UsernameSuggestionsResponse {
  /** Commercial. */
  usernames?: string[];
  /** Tolva. */
  usernameSuggestions?: string[];
}

export interface VerifyIdentityResponse {
  status?: Auth.Registration.IdentityVerificationStatus;
}

export interface MemberIdCardResponse {
  firstNm?: string;
  hcId?: string;
  lastNm?: string;
}
