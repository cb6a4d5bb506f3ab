import { mocksOf } from '@core/service';

import type { authEndpoints } from '../services/endpoints';
import { commercialLogin, tolvaLogin, tolvaProfile } from './login';
import { commercialRecovery, tolvaRecovery } from './recovery';
import { commercialRegistration, tolvaRegistration } from './registration';

export const authMocks = mocksOf<typeof authEndpoints>({
  both: { PRE_CACHE: undefined },
  commercial: {
    ...commercialRecovery,
    ...commercialRegistration,
    BIOMETRIC_LOGIN: commercialLogin,
    OKTA_LOGIN: commercialLogin,
    UPDATE_TERMS_OF_USE: { status: 'true' },
  },
  tolva: {
    ...tolvaRecovery,
    ...tolvaRegistration,
    GET_LOGIN_PROFILE: tolvaProfile,
    TOLVA_LOGIN: tolvaLogin,
    UPDATE_CAREGIVER_ATTESTATION: undefined,
  },
});
