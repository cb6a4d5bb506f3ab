import type { Auth, CaregiverType, ContactInfoSubType } from '@core/models';

import type { MemberInformation } from '../memberInformation';
import type { OtpContact } from '../otpContacts';

export interface ValidatedMember {
  brandCode?: string;
  caregiverRequired?: boolean;
  contactMethods?: OtpContact[];
  contactUid?: string;
  email?: string;
  mfaRiskId?: string;
  multifactorAction: Auth.MultifactorAction;
  otpOptions: OtpContact[];
}

export interface SendCodeRequest {
  channel: ContactInfoSubType;
  /** The contact, as the Okta operation names it. */
  contactUid?: string;
  /** The contact, as the plain operation names it. */
  id?: string;
  memberInformation: MemberInformation;
  newRecoveryNumber?: string;
}

export interface CheckCodeRequest {
  contactId?: string;
  memberInformation: MemberInformation;
  mfaDeviceId?: string;
  mfaRiskId?: string;
  mfaUserId?: string;
  otp: string;
  rememberDevice?: boolean;
}

export interface CheckedCode {
  email?: string;
  fingerprint?: string;
  validatedToken?: string;
}

export interface AnsweredQuestion {
  answer: string;
  question: string;
}

export interface Caregiver {
  address: Record<'city' | 'state' | 'streetAddress1' | 'streetAddress2' | 'zipCode', string>;
  /** "MM/DD/YYYY" */
  dateOfBirth: string;
  firstName: string;
  lastName: string;
  phoneNumber: string;
  type: CaregiverType;
}

export interface UsernameRequest {
  memberInformation: MemberInformation;
  /** Checked together with the name, when given. */
  password?: string;
  /** Asks the Tolva back end for other names in place of a refusal. */
  returnSuggestions?: boolean;
  username: string;
}

export interface CreateAccountRequest {
  accountRecovery?: { phoneNumber: string; type: ContactInfoSubType };
  caregiverInformation?: Caregiver;
  email: string;
  memberInformation: MemberInformation;
  paperlessPreference?: boolean;
  password: string;
  recoveryNumber?: string;
  securityQuestions?: AnsweredQuestion[];
  touAccepted?: boolean;
  username: string;
}

export interface CreatedAccount {
  token?: string;
  userName?: string;
  webguid?: string;
}

export interface VerifyIdentityRequest {
  type: Auth.Registration.IdentityVerificationMethods;
  verificationUid: string;
  verificationValue: string;
}

export interface StepAdapter<Request, Response, Result> {
  transformRequest(request: Request): object;
  transformResponse(response: Response): Result;
}
