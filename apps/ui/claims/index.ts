/*
 * Registers the claims micro app with the shell, joining its data schema, its procedures, its
 * navigator and its paths.
 */
import { createTenantAnalyticsMapping } from '@microapps/runtime';
import { createMicroApp } from '@microapps/shell';
import { ClaimsMicroappDataSchema } from '@models/lib/claims';
import { MicroAppName, Tenant } from '@models/lib/common';

import { Navigator } from './Navigator';
import { pathConfig } from './paths';
import { claimsRpc } from './rpc';

export const ClaimsMicroApp = createMicroApp({
  name: MicroAppName.CLAIMS,
  dataSchema: ClaimsMicroappDataSchema,
  rpc: claimsRpc,
  getAnalyticsMapping: createTenantAnalyticsMapping({
    defaultMapping: {},
    tenants: {
      // The import runs inside a function, so the analytics module loads on demand. Both tenants
      // share it; others fall to the empty default mapping.
      [Tenant.ORLITH_COMMERCIAL]: () => import('./analytics'),
      [Tenant.ORLITH_MEDICAID]: () => import('./analytics'),
    },
  }),
  getNavigator: () => Navigator,
  pathConfig,
});
