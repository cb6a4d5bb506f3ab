import type { NavConfig } from '@core/host';

import { Screen } from './Screen';

export const claimsNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: {
    // Claims
    // Submitting a claim
    // Reimbursement
  },
};
