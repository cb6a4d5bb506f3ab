/*
 * Gathers the login, session and profile handlers into one feature: operation names lead to the
 * functions that answer them, and one web route leads to the contact page. OKTA_LOGIN and
 * BIOMETRIC_LOGIN share a handler.
 */
import { CoreFeatures } from '@core/features';
import { AuthFeatures } from '@sdks/auth/contract';

import type { SandboxFeature } from '../../backend/feature';
import { commercialLogin, updateTermsOfUse } from './commercialLogin';
import { contactPage } from './contactPage';
import { keepAlive, logOut, warmUp } from './session';
import { tolvaLogin, tolvaProfile, updateCaregiverAttestation } from './tolvaLogin';

export const auth: SandboxFeature = {
  flags: () => [CoreFeatures.AUTO_LOGOUT_UNAUTHORIZED, AuthFeatures.CAREGIVER_REATTESTATION],
  routes: (app) => app.on(['GET', 'POST'], '/web/www.tavrin.example/update-contact-details', contactPage),
  operations: {
    OKTA_LOGIN: commercialLogin,
    BIOMETRIC_LOGIN: commercialLogin,
    UPDATE_TERMS_OF_USE: updateTermsOfUse,
    TOLVA_LOGIN: tolvaLogin,
    UPDATE_CAREGIVER_ATTESTATION: updateCaregiverAttestation,
    // tolvaProfile takes the session and say separately instead of a whole call, hence the small
    // wrapper.
    GET_LOGIN_PROFILE: ({ say, session }) => tolvaProfile(session, say),
    GET_OKTA_SESSION_TOKEN: keepAlive,
    OKTA_LOGOUT: logOut,
    PRE_CACHE: warmUp,
  },
};
