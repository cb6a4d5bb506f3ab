import type { NavConfig } from '@core/host';
import { AppUrl, type CaregiverType, type ContactInfoSubType } from '@core/models';

import type { AccountRecoveryOptions, ValidateMemberIdOption } from '../constants';
import type { MemberFormValues } from '../screens/ValidateMemberInfo/validateMemberSchema';

export enum Screen {
  ACCOUNT_RECOVERY = 'ACCOUNT_RECOVERY',
  ACCOUNT_RECOVERY_FORGOT_PASSWORD = 'ACCOUNT_RECOVERY_FORGOT_PASSWORD',
  ACCOUNT_RECOVERY_SECURITY_QUESTIONS = 'ACCOUNT_RECOVERY_SECURITY_QUESTIONS',
  ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE = 'ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE',
  ACCOUNT_RECOVERY_TWO_FACTOR_CHALLENGE = 'ACCOUNT_RECOVERY_TWO_FACTOR_CHALLENGE',
  ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION = 'ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION',
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD = 'ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD',
  CAREGIVER_ATTESTATION = 'CAREGIVER_ATTESTATION',
  CAREGIVER_REATTESTATION = 'CAREGIVER_REATTESTATION',
  CAREGIVER_REGISTRATION = 'CAREGIVER_REGISTRATION',
  CAREGIVER_REGISTRATION_SUCCESS = 'CAREGIVER_REGISTRATION_SUCCESS',
  CAREGIVER_REVIEW = 'CAREGIVER_REVIEW',
  LOGIN = 'LOGIN',
  LOGIN_TERMS_OF_USE = 'LOGIN_TERMS_OF_USE',
  OKTA_LOGIN = 'OKTA_LOGIN',
  OKTA_LOGIN_CONTACT_UPDATE = 'OKTA_LOGIN_CONTACT_UPDATE',
  OKTA_LOGIN_INTERSTITIAL = 'OKTA_LOGIN_INTERSTITIAL',
  REGISTER_ADD_ARN = 'REGISTER_ADD_ARN',
  REGISTER_CREATE_ACCOUNT_IN_OKTA = 'REGISTER_CREATE_ACCOUNT_IN_OKTA',
  REGISTER_IDENTITY_VERIFICATION = 'REGISTER_IDENTITY_VERIFICATION',
  REGISTER_SECURITY_QUESTIONS = 'REGISTER_SECURITY_QUESTIONS',
  REGISTER_SELECT_IDENTIFICATION_TYPE = 'REGISTER_SELECT_IDENTIFICATION_TYPE',
  REGISTER_TWO_FACTOR_CHALLENGE = 'REGISTER_TWO_FACTOR_CHALLENGE',
  REGISTER_VALIDATE_MEMBER_INFO = 'REGISTER_VALIDATE_MEMBER_INFO',
  REGISTER_VALIDATE_ONE_TIME_PASSWORD = 'REGISTER_VALIDATE_ONE_TIME_PASSWORD',
  STATE_SELECTION = 'STATE_SELECTION',
}

export type LoginFailure = 'connection' | 'other' | 'outdatedApp' | 'verification';

export type AuthParamList = {
  /** `token` comes with the link of a reset e-mail. */
  [Screen.ACCOUNT_RECOVERY]: { token?: string } | undefined;
  [Screen.ACCOUNT_RECOVERY_FORGOT_PASSWORD]: undefined;
  [Screen.ACCOUNT_RECOVERY_SECURITY_QUESTIONS]: undefined;
  [Screen.ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE]: undefined;
  [Screen.ACCOUNT_RECOVERY_TWO_FACTOR_CHALLENGE]: undefined;
  [Screen.ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION]: {
    /** What a registration has already asked; the search then starts by itself. */
    registrationFormValues?: MemberFormValues;
    selectedAccountRecoveryFlow?: AccountRecoveryOptions;
    selectedValidateMemberOption: ValidateMemberIdOption;
  };
  [Screen.ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD]: { channel: ContactInfoSubType; contactId: string };
  [Screen.CAREGIVER_ATTESTATION]: undefined;
  [Screen.CAREGIVER_REATTESTATION]: undefined;
  [Screen.CAREGIVER_REGISTRATION]: { caregiverType: CaregiverType; editScreen?: boolean };
  [Screen.CAREGIVER_REGISTRATION_SUCCESS]: undefined;
  [Screen.CAREGIVER_REVIEW]: undefined;
  [Screen.LOGIN]: { hideStoredAccounts?: boolean } | undefined;
  [Screen.LOGIN_TERMS_OF_USE]: undefined;
  [Screen.OKTA_LOGIN]: { fromRegistration?: boolean; username?: string } | undefined;
  [Screen.OKTA_LOGIN_CONTACT_UPDATE]: undefined;
  [Screen.OKTA_LOGIN_INTERSTITIAL]: { failure: LoginFailure; isBiometric?: boolean; username?: string };
  [Screen.REGISTER_ADD_ARN]: undefined;
  [Screen.REGISTER_CREATE_ACCOUNT_IN_OKTA]: undefined;
  [Screen.REGISTER_IDENTITY_VERIFICATION]: undefined;
  [Screen.REGISTER_SECURITY_QUESTIONS]: undefined;
  [Screen.REGISTER_SELECT_IDENTIFICATION_TYPE]: undefined;
  [Screen.REGISTER_TWO_FACTOR_CHALLENGE]: undefined;
  /** `token` comes with the link of an invitation. */
  [Screen.REGISTER_VALIDATE_MEMBER_INFO]:
    | { fromAccountRecovery?: boolean; selectedValidateMemberOption?: ValidateMemberIdOption; token?: string }
    | undefined;
  [Screen.REGISTER_VALIDATE_ONE_TIME_PASSWORD]: {
    channel: ContactInfoSubType;
    contactId: string;
    isRecoveryNumber?: boolean;
  };
  [Screen.STATE_SELECTION]: undefined;
};

export const authNavConfig: NavConfig = {
  initialRouteName: Screen.LOGIN,
  screens: {
    [Screen.ACCOUNT_RECOVERY]: AppUrl.ACCOUNT_RECOVERY,
    [Screen.LOGIN]: { path: AppUrl.LOGIN, parse: { hideStoredAccounts: (value) => value === 'true' } },
    [Screen.REGISTER_VALIDATE_MEMBER_INFO]: AppUrl.REGISTER,
    [Screen.STATE_SELECTION]: AppUrl.LOGIN_STATE_SELECTION,
  },
};
