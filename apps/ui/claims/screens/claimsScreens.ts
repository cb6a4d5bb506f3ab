/*
 * Maps screen names to their components and settings, such as the landing mark and the maintenance
 * flags. BillingTerms carries no flag, so nothing here ties it to maintenance.
 */
import { Feature } from '@models/lib/claims';

import { ClaimsInitialScreenToggle } from '../landing/ClaimsInitialScreenToggle';
import { BillingTerms } from '../money/BillingTerms';
import { ClaimsSummary } from '../summary/ClaimsSummary';

export const claimsScreens = {
  ClaimsLanding: {
    getComponent: () => ClaimsInitialScreenToggle,
    isLanding: true,
    maintenanceFlags: [Feature.MAINTENANCE],
  },
  ClaimsSummary: { getComponent: () => ClaimsSummary, maintenanceFlags: [Feature.MAINTENANCE] },
  BillingTerms: { getComponent: () => BillingTerms },
};
