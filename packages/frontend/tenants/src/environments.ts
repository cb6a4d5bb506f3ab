import {
  type ContextEnvironment,
  isOfEnumType,
  MicroAppName,
  type MicroappConfigurationOverride,
  Tenant,
} from '@models/lib/common';

import { settings } from '@platform/settings';

import type { MountedMicroAppName } from './defaults';

const { commercialDomain, microappsDevelopmentDomain, sandboxUrl } = settings;

const host = (name: string, domain = commercialDomain) => sandboxUrl ?? `https://${name}.${domain}`;
const ownMachine = sandboxUrl ?? 'http://localhost:3000';

/** Where the back end of each environment is. Every tenant is served from the same address. */
const API_DOMAINS: Record<Exclude<ContextEnvironment, 'unknown'>, string> = {
  dev: host('dev', microappsDevelopmentDomain),
  sit: host('sit', microappsDevelopmentDomain),
  'zqn-dev': host('microapps.dev'),
  'zqn-sit': host('microapps.sit'),
  'zqn-uat': host('microapps.uat'),
  'zqn-perf': host('microapps.perf'),
  'zqn-prod': host('microapps'),
  'zqn-prodoffline': host('microapps.offline'),
  // Served from the address that the micro app itself came from.
  feature: '',
  local: ownMachine,
  mock: ownMachine,
};

const isServed = (environment: string): environment is keyof typeof API_DOMAINS =>
  Object.hasOwn(API_DOMAINS, environment);

/** The local mock server knows only the ID card under its own path. */
const MOCK_ENDPOINTS: Record<MountedMicroAppName, MicroappConfigurationOverride['endpoints']> = {
  [MicroAppName.CLAIMS]: { claims: '' },
  [MicroAppName.IDCARD]: { idcard: '/api/idcard' },
  [MicroAppName.SPENDING_ACCOUNTS]: { spendingAccounts: '' },
};

const isTenant = isOfEnumType(Tenant);

/** What a tenant's environment changes in a micro app's defaults. Rejects for a pair that is not served. */
export async function loadEnvironmentConfig(
  name: MountedMicroAppName,
  tenant: string,
  environment: string,
): Promise<MicroappConfigurationOverride> {
  if (!isTenant(tenant) || tenant === Tenant.UNKNOWN || !isServed(environment)) {
    throw new Error(`The ${name} micro app has no configuration for ${tenant} in ${environment}`);
  }
  const mockEndpoints = environment === 'mock' ? MOCK_ENDPOINTS[name] : undefined;
  return { tenant, environment, endpoints: { apiDomain: API_DOMAINS[environment], ...mockEndpoints } };
}
