import { endpointsOf, http } from '@core/service';

import type { CommercialLoginResponse } from './commercialWire';
import type { TolvaLoginRecord, TolvaProfileRecord } from './tolvaWire';

const anonymous = { cold: true, akamaiBMPHeader: true, noAuthentication: true };

export const loginEndpoints = {
  OKTA_LOGIN: http.post<CommercialLoginResponse>('/public/auth/login', anonymous),
  BIOMETRIC_LOGIN: http.post<CommercialLoginResponse>('/public/auth/login/biometric', anonymous),
  TOLVA_LOGIN: http.post<TolvaLoginRecord>('/public/auth/session', { noAuthentication: true }),
  GET_LOGIN_PROFILE: http.get<TolvaProfileRecord>('/secure/auth/profile', { keepsNull: ['tobaccoStatus'] }),
  PRE_CACHE: http.post('/secure/auth/precache', { allowedInEmulation: true }),
  UPDATE_CAREGIVER_ATTESTATION: http.post('/secure/auth/caregiver/attestation'),
};

export const { BIOMETRIC_LOGIN, GET_LOGIN_PROFILE, OKTA_LOGIN, PRE_CACHE, TOLVA_LOGIN, UPDATE_CAREGIVER_ATTESTATION } =
  endpointsOf(loginEndpoints);
