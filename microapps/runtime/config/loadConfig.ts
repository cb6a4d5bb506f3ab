import type { MicroappConfiguration } from '@models/lib/common';
import { getDefaultConfig, loadEnvironmentConfig, type MountedMicroAppName } from '@tenants/index';

import { consoleLog, deepmergeReplaceArray } from '@core/utils';

import type { MicroAppData } from '../context/MicroAppContext';

const MOCK_VERSION = '0.0.1';

/** The micro app's defaults, with its tenant's environment and then the host's own settings laid over them. */
export async function loadConfig(
  name: MountedMicroAppName,
  { environment, microapps, tenant }: Pick<MicroAppData, 'microapps' | 'tenant'> & { environment: string },
): Promise<MicroappConfiguration> {
  const environmentConfig = await loadEnvironmentConfig(name, tenant, environment).catch((error: unknown) => {
    consoleLog.error(`Error loading ${name} environment config:`, { error });
    return {};
  });
  const hostConfig = microapps?.find((microapp) => microapp.name === name)?.config;
  const config = deepmergeReplaceArray(deepmergeReplaceArray(getDefaultConfig(name), environmentConfig), hostConfig);
  return config.environment === 'mock' ? { ...config, version: MOCK_VERSION } : config;
}
