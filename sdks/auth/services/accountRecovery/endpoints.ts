import { endpointsOf, http } from '@core/service';

import type { MemberSearchResponse, SendCodeResponse, ValidateAnswersResponse, ValidateCodeResponse } from './wire';

// The plain forms serve both lines, each on its own host; the Okta forms are the commercial line's public ones.
const okta = { cold: true, akamaiBMPHeader: true };

export const accountRecoveryEndpoints = {
  ACCOUNT_RECOVERY_RESET_PASSWORD: http.post('/public/recovery/password'),
  ACCOUNT_RECOVERY_SEND_EMAIL: http.post('/public/recovery/email'),
  ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: http.post<SendCodeResponse>('/public/recovery/code', { isRepeatable: true }),
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: http.post<ValidateCodeResponse>('/public/recovery/code/check'),
  ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS: http.post<ValidateAnswersResponse>(
    '/public/recovery/security-questions/check',
  ),
  OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD: http.post('/public/okta/recovery/password', okta),
  OKTA_ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: http.post<SendCodeResponse>('/public/okta/recovery/code', {
    ...okta,
    isRepeatable: true,
  }),
  OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: http.post<ValidateCodeResponse>(
    '/public/okta/recovery/code/check',
    okta,
  ),
  OKTA_SEARCH_FUP_MEMBER: http.post<MemberSearchResponse>('/public/okta/recovery/member', okta),
  SEARCH_FUP_MEMBER: http.post<MemberSearchResponse>('/public/recovery/member'),
  VALIDATE_RESET_PASSWORD_BYPASS_TOKEN: http.post<MemberSearchResponse>('/public/recovery/bypass-token'),
};

export const {
  ACCOUNT_RECOVERY_RESET_PASSWORD,
  ACCOUNT_RECOVERY_SEND_EMAIL,
  ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD,
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD,
  ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS,
  OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD,
  OKTA_ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD,
  OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD,
  OKTA_SEARCH_FUP_MEMBER,
  SEARCH_FUP_MEMBER,
  VALIDATE_RESET_PASSWORD_BYPASS_TOKEN,
} = endpointsOf(accountRecoveryEndpoints);
