import { mocksOf } from '@core/service';

import type { authEndpoints } from '../services/endpoints';
import { commercialLogin, tolvaLogin, tolvaProfile } from './login';

export const authMocks = mocksOf<typeof authEndpoints>({
  both: { PRE_CACHE: undefined },
  commercial: {
    BIOMETRIC_LOGIN: commercialLogin,
    OKTA_LOGIN: commercialLogin,
    UPDATE_TERMS_OF_USE: { status: 'true' },
  },
  tolva: { GET_LOGIN_PROFILE: tolvaProfile, TOLVA_LOGIN: tolvaLogin, UPDATE_CAREGIVER_ATTESTATION: undefined },
});
