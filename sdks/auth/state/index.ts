import { LongForm } from '@core/forms';
import type { Business, MemberContext } from '@core/models';
import type { ServiceState } from '@core/service';

import type { AccountRecoveryOptions } from '../constants';
import type { SecurityQuestion } from '../services/accountRecovery/types';
import type { StoredAccount } from '../services/accounts/types';
import type { LoginResult } from '../services/login/types';
import type { OtpContact } from '../services/otpContacts';
import { initialRegistrationState, type RegistrationState } from './registration';

/** The member whom a recovery has found, and what its later steps add. */
export interface RecoveryMember {
  brandCode?: string;
  /** As typed, "MM/DD/YYYY". */
  dateOfBirth: string;
  firstName: string;
  hasStrict2fa: boolean;
  /** The identifier that was typed, whatever its kind. */
  hcid: string;
  lastName: string;
  memberType?: string;
  otp: OtpContact[];
  /** Set when the member came by the link of a reset e-mail. */
  resetPasswordBypassToken?: string;
  securityQuestions?: SecurityQuestion[];
  showTrustDeviceOption: boolean;
  token?: string;
  /** Known once the member has proved who they are. */
  username: string;
  webGuid?: string;
}

interface ForgotUsernamePasswordState {
  /** Has what is answered once the member is found. */
  answersForm: LongForm;
  forgotUsernamePasswordData: { accountRecoveryFlow?: AccountRecoveryOptions; isEmailIdSelected?: boolean };
  memberInfo: RecoveryMember;
}

export const initialForgotUsernamePasswordState: ForgotUsernamePasswordState = {
  answersForm: new LongForm(),
  forgotUsernamePasswordData: {},
  memberInfo: {
    dateOfBirth: '',
    firstName: '',
    hasStrict2fa: false,
    hcid: '',
    lastName: '',
    otp: [],
    securityQuestions: [],
    showTrustDeviceOption: false,
    username: '',
  },
};

/** What the back end has handed out for the running challenge. Each writer merges its own fields in. */
export interface TwoFactorAuthentication {
  contactId?: string;
  contactUid?: string;
  mfaDeviceId?: string;
  mfaRiskId?: string;
  mfaUserId?: string;
}

export interface AuthState extends ServiceState {
  business: Business;
  /** Has what somebody who registers or recovers an account types of themselves. */
  identityForm?: LongForm;
  /** The state that was chosen, or that of the member who signed in last. */
  memberState?: MemberContext['state'];
  storedAccounts: StoredAccount[];
  isStoredAccountsCheckComplete: boolean;
  /** The login that waits for the member to accept the terms, attest again or update their contact details. */
  interruptedLogin?: LoginResult;
  forgotUsernamePassword: ForgotUsernamePasswordState;
  registration: RegistrationState;
  twoFactorAuthentication: TwoFactorAuthentication;
}

export const initialAuthState: Omit<AuthState, 'business'> = {
  forgotUsernamePassword: initialForgotUsernamePasswordState,
  isStoredAccountsCheckComplete: false,
  registration: initialRegistrationState,
  storedAccounts: [],
  twoFactorAuthentication: {},
};
