import type { NavConfig } from '@core/host';
import { AppUrl, type ContactInfoSubType } from '@core/models';

import type { AccountRecoveryOptions, ValidateMemberIdOption } from './enums';
import type { MemberFormValues } from './screens/ValidateMemberInfo/validateMemberSchema';

export enum Screen {
  ACCOUNT_RECOVERY = 'ACCOUNT_RECOVERY',
  ACCOUNT_RECOVERY_FORGOT_PASSWORD = 'ACCOUNT_RECOVERY_FORGOT_PASSWORD',
  ACCOUNT_RECOVERY_SECURITY_QUESTIONS = 'ACCOUNT_RECOVERY_SECURITY_QUESTIONS',
  ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE = 'ACCOUNT_RECOVERY_SELECT_IDENTIFICATION_TYPE',
  ACCOUNT_RECOVERY_TWO_FACTOR_CHALLENGE = 'ACCOUNT_RECOVERY_TWO_FACTOR_CHALLENGE',
  ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION = 'ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION',
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD = 'ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD',
  LOGIN = 'LOGIN',
  LOGIN_TERMS_OF_USE = 'LOGIN_TERMS_OF_USE',
  OKTA_LOGIN = 'OKTA_LOGIN',
  OKTA_LOGIN_CONTACT_UPDATE = 'OKTA_LOGIN_CONTACT_UPDATE',
  OKTA_LOGIN_INTERSTITIAL = 'OKTA_LOGIN_INTERSTITIAL',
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
  [Screen.LOGIN]: { hideStoredAccounts?: boolean } | undefined;
  [Screen.LOGIN_TERMS_OF_USE]: undefined;
  [Screen.OKTA_LOGIN]: { username?: string } | undefined;
  [Screen.OKTA_LOGIN_CONTACT_UPDATE]: undefined;
  [Screen.OKTA_LOGIN_INTERSTITIAL]: { failure: LoginFailure; username?: string };
  [Screen.STATE_SELECTION]: undefined;
};

export const authNavConfig: NavConfig = {
  initialRouteName: Screen.LOGIN,
  screens: {
    [Screen.ACCOUNT_RECOVERY]: AppUrl.ACCOUNT_RECOVERY,
    [Screen.LOGIN]: { path: AppUrl.LOGIN, parse: { hideStoredAccounts: (value) => value === 'true' } },
    [Screen.STATE_SELECTION]: AppUrl.LOGIN_STATE_SELECTION,
  },
};
