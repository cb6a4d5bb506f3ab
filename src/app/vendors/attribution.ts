import { AUTH_TAGS, REGISTRATION_TAGS } from '@sdks/auth/contract';

/** The analytics tags of the alert that asks the member to allow tracking. */
export const APP_FLYER_TRACKING_STATUS = {
  ACTIONS: {
    ALLOW_TRACK_ACTIVITY: 'Front Door - Alert - Allow Tavrin Health to Track Activity - Allow Button',
    NOT_TO_TRACK_ACTIVITY: 'Front Door - Alert - Allow Tavrin Health to Track Activity - Ask App Not to Track Button',
  },
  STATES: {
    ALLOW_TAVRIN_TO_TRACK_ACTIVITY: 'tavrin | alerts | allow tavrin to track activity',
  },
} as const;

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
