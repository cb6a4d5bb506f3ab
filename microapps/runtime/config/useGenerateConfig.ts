import type { MicroappConfiguration } from '@models/lib/common';
import type { MountedMicroAppName } from '@tenants/index';
import { useEffect, useState } from 'react';

import { consoleLog } from '@core/utils';

import type { MicroAppContext } from '../context/MicroAppContext';
import { loadConfig } from './loadConfig';

/** Absent until it has been built, and again while a change of tenant or environment builds another. */
export function useGenerateConfig(
  { data: { microapps, tenant }, environment }: MicroAppContext,
  name: MountedMicroAppName,
): MicroappConfiguration | undefined {
  const [config, setConfig] = useState<MicroappConfiguration>();

  useEffect(() => {
    let isCurrent = true;
    loadConfig(name, { environment, tenant, microapps }).then(
      (loaded) => isCurrent && setConfig(loaded),
      (error: unknown) => consoleLog.error(`The configuration of ${name} cannot be built:`, error),
    );
    return () => {
      isCurrent = false;
      setConfig(undefined);
    };
  }, [environment, microapps, name, tenant]);

  return config;
}
