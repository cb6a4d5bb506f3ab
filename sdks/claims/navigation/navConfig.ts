/*
 * Links the landing, claim details and submission routes to app URLs; the landing screen is the
 * initial route and answers to two paths.
 */
import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

import { Screen } from './Screen';

export const claimsNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: {
    [Screen.LANDING]: { path: AppUrl.CLAIMS_LANDING, alias: [AppUrl.CLAIMS_HISTORY] },

    [Screen.CLAIM_DETAILS]: AppUrl.CLAIM_DETAILS,
    [Screen.ONLINE_CLAIM_SUBMISSION_LANDING]: AppUrl.SUBMIT_CLAIMS,
    [Screen.ONLINE_CLAIMS]: AppUrl.SUBMITTED_CLAIMS,
  },
};
