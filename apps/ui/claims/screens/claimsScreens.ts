import { Feature } from '@models/lib/claims';

import { ClaimsInitialScreenToggle } from '../landing/ClaimsInitialScreenToggle';
import { BillingTerms } from '../money/BillingTerms';

/** Before the landing and the list, which start the stack, come no others. */
export const claimsScreens = {
  ClaimsLanding: {
    getComponent: () => ClaimsInitialScreenToggle,
    isLanding: true,
    maintenanceFlags: [Feature.MAINTENANCE],
  },
  BillingTerms: { getComponent: () => BillingTerms },
};
