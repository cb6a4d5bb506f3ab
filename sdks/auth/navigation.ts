import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum Screen {
  LOGIN = 'LOGIN',
  LOGIN_TERMS_OF_USE = 'LOGIN_TERMS_OF_USE',
  OKTA_LOGIN = 'OKTA_LOGIN',
  OKTA_LOGIN_CONTACT_UPDATE = 'OKTA_LOGIN_CONTACT_UPDATE',
  OKTA_LOGIN_INTERSTITIAL = 'OKTA_LOGIN_INTERSTITIAL',
  STATE_SELECTION = 'STATE_SELECTION',
}

export type LoginFailure = 'connection' | 'other' | 'outdatedApp' | 'verification';

export type AuthParamList = {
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
    [Screen.LOGIN]: { path: AppUrl.LOGIN, parse: { hideStoredAccounts: (value) => value === 'true' } },
    [Screen.STATE_SELECTION]: AppUrl.LOGIN_STATE_SELECTION,
  },
};
