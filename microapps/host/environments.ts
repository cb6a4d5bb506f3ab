import type { ContextEnvironment } from '@models/lib/common';

import { Environment } from '@core/models';

/** The environment of the micro apps' back end that belongs to each of the host's. */
export const microAppEnvironments: Record<Environment, ContextEnvironment> = {
  [Environment.CI1]: 'zqn-dev',
  [Environment.DEMO]: 'zqn-uat',
  [Environment.DEMOUAT]: 'zqn-uat',
  [Environment.DEV]: 'zqn-dev',
  [Environment.DR]: 'zqn-prodoffline',
  [Environment.LOCAL]: 'local',
  [Environment.MO]: 'zqn-dev',
  [Environment.OFFPROD]: 'zqn-prodoffline',
  [Environment.OFFPROD2]: 'zqn-prodoffline',
  [Environment.OFFPROD3]: 'zqn-prodoffline',
  [Environment.OFFUAT1]: 'zqn-uat',
  [Environment.PERF1]: 'zqn-perf',
  [Environment.PROD]: 'zqn-prod',
  [Environment.SEC]: 'zqn-sit',
  [Environment.SIT]: 'zqn-sit',
  [Environment.SIT2]: 'zqn-sit',
  [Environment.UAT]: 'zqn-uat',
};
