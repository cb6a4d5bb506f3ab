import type { Environment } from '@core/models';

import { type AppConfigMap, type BrandConfig, type EnvironmentTable, LoginStatus } from './types';

export function forEnvironments(
  environments: readonly Environment[],
  build: (environment: Environment) => BrandConfig,
): EnvironmentTable {
  return Object.fromEntries(environments.map((environment) => [environment, build(environment)]));
}

/** A map that is the same for signed-in and signed-out members, and English where there is no Spanish. */
export function createDefaultAppConfigContextMap(en: EnvironmentTable, es?: EnvironmentTable | null): AppConfigMap {
  const languages = { EN: en, ES: es ?? en };
  return { [LoginStatus.COLD_STATE]: languages, [LoginStatus.HOT_STATE]: languages };
}
