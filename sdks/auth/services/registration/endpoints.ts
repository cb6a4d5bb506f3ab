import { endpointsOf, http } from '@core/service';

import type {
  AccountCheckResponse,
  AccountCreationResponse,
  CodeCheckResponse,
  CodeSentResponse,
  CommercialMemberValidation,
  MemberIdCardResponse,
  TolvaMemberValidation,
  UsernameSuggestionsResponse,
  VerifyIdentityResponse,
} from './wire';

// The plain forms serve both lines, each on its own host; the Okta forms are the commercial line's public ones.
const okta = { cold: true, akamaiBMPHeader: true };

export const registrationEndpoints = {
  CREATE_DIGITAL_ACCOUNT: http.post<AccountCreationResponse>('/public/registration/account'),
  OKTA_CREATE_DIGITAL_ACCOUNT: http.post<AccountCreationResponse>('/public/okta/registration/account', okta),
  OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD: http.post<CodeSentResponse>('/public/okta/registration/code', {
    ...okta,
    isRepeatable: true,
  }),
  OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: http.post<CodeCheckResponse>(
    '/public/okta/registration/code/check',
    okta,
  ),
  OKTA_VALIDATE_DIGITAL_ACCOUNT: http.post<AccountCheckResponse>('/public/okta/registration/account/check', okta),
  OKTA_VALIDATE_MEMBER: http.post<CommercialMemberValidation>('/public/okta/registration/member', okta),
  REGISTRATION_SEND_ONE_TIME_PASSWORD: http.post<CodeSentResponse>('/public/registration/code', { isRepeatable: true }),
  REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: http.post<CodeCheckResponse>('/public/registration/code/check'),
  UPLOAD_MEMBERID_CARD_IMAGE: http.post<MemberIdCardResponse>('/public/registration/id-card', { isRepeatable: true }),
  USERNAME_SUGGESTIONS: http.post<UsernameSuggestionsResponse>('/public/registration/usernames'),
  VALIDATE_HCID_BYPASS_TOKEN: http.post('/public/registration/invitation'),
  VALIDATE_MEMBER: http.post<CommercialMemberValidation & TolvaMemberValidation>('/public/registration/member'),
  VERIFY_IDENTITY: http.post<VerifyIdentityResponse>('/public/registration/identity'),
};

export const {
  CREATE_DIGITAL_ACCOUNT,
  OKTA_CREATE_DIGITAL_ACCOUNT,
  OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD,
  OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD,
  OKTA_VALIDATE_DIGITAL_ACCOUNT,
  OKTA_VALIDATE_MEMBER,
  REGISTRATION_SEND_ONE_TIME_PASSWORD,
  REGISTRATION_VALIDATE_ONE_TIME_PASSWORD,
  UPLOAD_MEMBERID_CARD_IMAGE,
  USERNAME_SUGGESTIONS,
  VALIDATE_HCID_BYPASS_TOKEN,
  VALIDATE_MEMBER,
  VERIFY_IDENTITY,
} = endpointsOf(registrationEndpoints);
