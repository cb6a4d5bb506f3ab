/*
 * Declares two micro apps under one name, one for signed-in use and one public. Each has its own
 * data schema, procedures, navigator and paths, and they share only the analytics mapping.
 */
import { createTenantAnalyticsMapping } from '@microapps/runtime';
import { createMicroApp } from '@microapps/shell';
import { MicroAppName, Tenant } from '@models/lib/common';
import { IdCardMicroappDataSchema, IdCardPublicMicroappDataSchema } from '@models/lib/idcard';

import { ColdNavigator, HotNavigator } from './Navigator';
import { idCardPaths, savedIdCardPaths } from './paths';
import { idCardRpc, savedIdCardRpc } from './rpc';

/**
 * The default and both tenants map nothing. The tenant entries are async functions, so a mapping
 * could be loaded on demand.
 */
const getAnalyticsMapping = createTenantAnalyticsMapping({
  defaultMapping: {},
  tenants: {
    [Tenant.ORLITH_COMMERCIAL]: async () => ({ analyticsMapping: {} }),
    [Tenant.ORLITH_MEDICAID]: async () => ({ analyticsMapping: {} }),
  },
});

/** The cards of the signed-in member and the family. */
export const IdCardMicroApp = createMicroApp({
  name: MicroAppName.IDCARD,
  dataSchema: IdCardMicroappDataSchema,
  rpc: idCardRpc,
  getAnalyticsMapping,
  // Goes with idCardRpc and idCardPaths; the public app below pairs its own three in the same way.
  getNavigator: () => HotNavigator,
  pathConfig: idCardPaths,
});

/** The cards that are saved on the phone, before login. */
export const SavedIdCardMicroApp = createMicroApp({
  name: MicroAppName.IDCARD,
  dataSchema: IdCardPublicMicroappDataSchema,
  rpc: savedIdCardRpc,
  getAnalyticsMapping,
  // This app runs without a session, so its screens have to make do with the public schema and
  // savedIdCardRpc.
  getNavigator: () => ColdNavigator,
  isPublic: true,
  pathConfig: savedIdCardPaths,
});
