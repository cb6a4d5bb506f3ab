/*
 * Maps the EOB screen names to their components, with the general maintenance flag on every entry.
 */
import { Feature } from '@models/lib/claims';

import { EobLanding } from '../eob/EobLanding';
import { EobPharmacySummary } from '../eobStatements/EobPharmacySummary';
import { EobSummaryList } from '../eobSummary/EobSummaryList';
import { FinancialSummary } from '../financialSummary/FinancialSummary';

/**
 * Three screens share this very array, so changing it in place would reach them all;
 * FinancialSummary spreads it into a new one to add its own flag.
 */
const maintenanceFlags = [Feature.MAINTENANCE];

export const eobScreens = {
  ClaimsEobCenter: { getComponent: () => EobLanding, maintenanceFlags },
  ClaimsEobPharmacySummary: { getComponent: () => EobPharmacySummary, maintenanceFlags },
  ClaimsEobSummary: { getComponent: () => EobSummaryList, maintenanceFlags },
  FinancialSummary: {
    getComponent: () => FinancialSummary,
    maintenanceFlags: [...maintenanceFlags, Feature.MAINTENANCE_FINANCIAL_SUMMARY],
  },
};
