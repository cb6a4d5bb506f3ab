import { endpointsOf, http } from '@core/service';

// The plain forms serve both lines, each on its own host; the Okta forms are the commercial line's public ones.
const okta = { cold: true, akamaiBMPHeader: true };

export const registrationEndpoints = {
  CREATE_DIGITAL_ACCOUNT: http.post('/public/registration/account'),
  OKTA_CREATE_DIGITAL_ACCOUNT: http.post('/public/okta/registration/account', okta),
  OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD: http.post('/public/okta/registration/code', okta),
  OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: http.post('/public/okta/registration/code/check', okta),
  OKTA_VALIDATE_DIGITAL_ACCOUNT: http.post('/public/okta/registration/account/check', okta),
  OKTA_VALIDATE_MEMBER: http.post('/public/okta/registration/member', okta),
  REGISTRATION_SEND_ONE_TIME_PASSWORD: http.post('/public/registration/code'),
  REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: http.post('/public/registration/code/check'),
  VALIDATE_MEMBER: http.post('/public/registration/member'),
  VERIFY_IDENTITY: http.post('/public/registration/identity'),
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
  VALIDATE_MEMBER,
  VERIFY_IDENTITY,
} = endpointsOf(registrationEndpoints);
