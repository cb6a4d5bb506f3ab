import { endpointsOf, http } from '@core/service';

// The plain forms serve both lines, each on its own host; the Okta forms are the commercial line's public ones.
const okta = { cold: true, akamaiBMPHeader: true };

export const accountRecoveryEndpoints = {
  ACCOUNT_RECOVERY_RESET_PASSWORD: http.post('/public/recovery/password'),
  ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: http.post('/public/recovery/code'),
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: http.post('/public/recovery/code/check'),
  ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS: http.post('/public/recovery/security-questions/check'),
  OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD: http.post('/public/okta/recovery/password', okta),
  OKTA_ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: http.post('/public/okta/recovery/code', okta),
  OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: http.post('/public/okta/recovery/code/check', okta),
  OKTA_SEARCH_FUP_MEMBER: http.post('/public/okta/recovery/member', okta),
  SEARCH_FUP_MEMBER: http.post('/public/recovery/member'),
  UPDATE_SECURITY_QUESTIONS: http.post('/public/recovery/security-questions'),
  VALIDATE_RESET_PASSWORD_BYPASS_TOKEN: http.post('/public/recovery/bypass-token'),
};

export const {
  ACCOUNT_RECOVERY_RESET_PASSWORD,
  ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD,
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD,
  ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS,
  OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD,
  OKTA_ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD,
  OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD,
  OKTA_SEARCH_FUP_MEMBER,
  SEARCH_FUP_MEMBER,
  UPDATE_SECURITY_QUESTIONS,
  VALIDATE_RESET_PASSWORD_BYPASS_TOKEN,
} = endpointsOf(accountRecoveryEndpoints);
