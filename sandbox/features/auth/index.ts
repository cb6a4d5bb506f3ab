import { CoreFeatures } from '@core/features';

import type { SandboxFeature } from '../../backend/feature';
import { commercialLogin, updateTermsOfUse } from './commercialLogin';
import { contactPage } from './contactPage';
import { keepAlive, logOut } from './session';
import { tolvaLogin, tolvaProfile } from './tolvaLogin';

export const auth: SandboxFeature = {
  flags: () => [CoreFeatures.AUTO_LOGOUT_UNAUTHORIZED],
  routes: (app) => app.on(['GET', 'POST'], '/web/www.tavrin.example/update-contact-details', contactPage),
  operations: {
    OKTA_LOGIN: commercialLogin,
    BIOMETRIC_LOGIN: commercialLogin,
    UPDATE_TERMS_OF_USE: updateTermsOfUse,
    TOLVA_LOGIN: tolvaLogin,
    GET_LOGIN_PROFILE: ({ session }) => tolvaProfile(session),
    GET_OKTA_SESSION_TOKEN: keepAlive,
    OKTA_LOGOUT: logOut,
  },
};
