import { LongForm } from '@core/forms';
import type { Auth } from '@core/models';

import type { MemberInformation } from '../services/memberInformation';
import type { OtpContact } from '../services/otpContacts';
import type { AnsweredQuestion, Caregiver } from '../services/registration/types';

/** Who is registering: what they typed, and what validation and the one-time password have added. */
export interface RegistrationMember extends MemberInformation {
  caregiverRequired?: boolean;
  /** The contacts by which a member without an identifier can prove who they are. */
  contactMethods?: OtpContact[];
  contactUid?: string;
  /** Lets the back end recognize this device at the first login. */
  fingerprint?: string;
  hasStrict2fa: boolean;
  multifactorAction?: Auth.MultifactorAction;
  otp: OtpContact[];
}

export interface RegistrationState {
  /** Has what is given in the steps that follow once the member is found. */
  accountForm: LongForm;
  memberInfo: RegistrationMember;
  registrationData: {
    caregiver?: Caregiver;
    email: string;
    recoveryNumber: string;
    securityQuestions?: AnsweredQuestion[];
  };
}

export const initialRegistrationState: RegistrationState = {
  accountForm: new LongForm(),
  memberInfo: {
    activationCode: '',
    alternateId: '',
    dateOfBirth: '',
    employeeId: '',
    firstName: '',
    hasStrict2fa: true,
    hcid: '',
    lastName: '',
    otp: [],
    stateRid: '',
  },
  registrationData: { email: '', recoveryNumber: '' },
};
