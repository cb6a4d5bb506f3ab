/*
 * Assembles the micro app from its data schema, procedures, paths, navigator and account selection
 * provider, and chooses the analytics mapping by tenant.
 */
import { createTenantAnalyticsMapping } from '@microapps/runtime';
import { createMicroApp } from '@microapps/shell';
import { MicroAppName, Tenant } from '@models/lib/common';
import { SpendingAccountsMicroappDataSchema } from '@models/lib/spending-accounts';

import { AccountSelectionProvider } from './account/AccountSelectionProvider';
import { Navigator } from './Navigator';
import { spendingAccountsPaths } from './paths';
import { spendingAccountsRpc } from './rpc';

export const SpendingAccountsMicroApp = createMicroApp({
  name: MicroAppName.SPENDING_ACCOUNTS,
  dataSchema: SpendingAccountsMicroappDataSchema,
  rpc: spendingAccountsRpc,
  getAnalyticsMapping: createTenantAnalyticsMapping({
    defaultMapping: {},
    tenants: {
      // Imported on demand, so the mapping is loaded only when this function is called.
      [Tenant.ORLITH_COMMERCIAL]: () => import('./analyticsMapping'),
      // Async so that it yields a promise, as the import above does.
      [Tenant.ORLITH_MEDICAID]: async () => ({ analyticsMapping: {} }),
    },
  }),
  // Returns the component itself, not a rendered element.
  getNavigator: () => Navigator,
  pathConfig: spendingAccountsPaths,
  Providers: AccountSelectionProvider,
});
