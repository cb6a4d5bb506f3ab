/*
 * Builds a complete configuration for a micro app from its name alone, with an unknown tenant and
 * no API domain. Settings that all micro apps share are written in getDefaultConfig, and those of
 * a single one come from a table by name.
 */
import { type MicroappConfiguration, MicroAppName, Tenant } from '@models/lib/common';

/**
 * In milliseconds: 60 * 60 * 1000.
 */
const HOUR = 3_600_000;
const API_VERSION = '0.0.1';

/** The micro apps' own releases. */
export const MICROAPP_VERSIONS = {
  [MicroAppName.CLAIMS]: '1.0.0',
  [MicroAppName.IDCARD]: '1.0.0',
  [MicroAppName.SPENDING_ACCOUNTS]: '1.0.0',
} as const;

export type MountedMicroAppName = keyof typeof MICROAPP_VERSIONS;

const ownSettings = {
  [MicroAppName.CLAIMS]: {
    endpoints: { claims: '/api/claims', claimsApiVersion: API_VERSION },
    sso: { spendingAccountTarget: 'cldt' },
  },
  [MicroAppName.IDCARD]: {
    endpoints: { idcard: '/api/idcard', idcardApiVersion: MICROAPP_VERSIONS[MicroAppName.IDCARD] },
  },
  [MicroAppName.SPENDING_ACCOUNTS]: {
    endpoints: { spendingAccounts: '/api/spending-accounts', spendingAccountsApiVersion: API_VERSION },
  },
} as const;

/** What holds for a micro app until its tenant and environment are known, and when they cannot be used. */
export function getDefaultConfig(name: MountedMicroAppName): MicroappConfiguration {
  // The endpoints are taken out to be merged with the shared ones. Left in the settings, which are
  // spread last, they would replace the whole object and drop the authentication endpoints.
  const { endpoints, ...settings } = ownSettings[name];
  return {
    name,
    version: MICROAPP_VERSIONS[name],
    tenant: Tenant.UNKNOWN,
    environment: 'dev',
    defaultStaleTime: HOUR,
    endpoints: {
      apiDomain: '',
      authentication: '/api/authentication',
      authenticationApiVersion: API_VERSION,
      ...endpoints,
    },
    ...settings,
  };
}
