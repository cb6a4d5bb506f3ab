/*
 * Translates four login and registration actions into prefixed step tags, such as 'appsflyer -
 * authentication - start login'. For an action outside the map the result is undefined.
 */
import { AUTH_TAGS, REGISTRATION_TAGS } from '@sdks/auth/contract';

const AUTHENTICATION_STEPS = new Map<string, string>([
  [AUTH_TAGS.ACTIONS.LOGIN_SIGNIN, 'start login'],
  [AUTH_TAGS.ACTIONS.LOGIN_SUCCESS, 'login success'],
  [AUTH_TAGS.ACTIONS.LOGIN_USER_ACCOUNTS_REGISTER_NEW_ACCOUNT_BUTTON, 'start registration'],
  [REGISTRATION_TAGS.ACTIONS.REGISTRATION_SUCCESS, 'registration success'],
]);

export function getAppsFlyerTag(action: string): string | undefined {
  const step = AUTHENTICATION_STEPS.get(action);
  return step && `appsflyer - authentication - ${step}`;
}
