import { consoleLog } from '@core/utils';

import type { AnalyticsMapping } from './types';

interface MappingSource {
  defaultMapping: AnalyticsMapping;
  /** A module for each tenant that has event names of its own. */
  tenants: Readonly<Record<string, (() => Promise<{ analyticsMapping: AnalyticsMapping }>) | undefined>>;
}

/** Never fails: a tenant without a mapping, or with a broken one, gets the default. */
async function loadTenantMapping(
  tenant: string,
  { defaultMapping, tenants }: MappingSource,
): Promise<AnalyticsMapping> {
  try {
    const load = tenants[tenant];
    if (!load) throw new Error('No such mapping');
    const { analyticsMapping } = await load();
    return { ...defaultMapping, ...analyticsMapping };
  } catch (error) {
    consoleLog.warn(`Failed to load analytics mapping for tenant ${tenant}:`, error);
    return defaultMapping;
  }
}

/** A micro app's mappings, each loaded once. */
export function createTenantAnalyticsMapping(source: MappingSource) {
  const mappings = new Map<string, Promise<AnalyticsMapping>>();
  return function getTenantAnalyticsMapping(tenant: string): Promise<AnalyticsMapping> {
    const mapping = mappings.get(tenant) ?? loadTenantMapping(tenant, source);
    mappings.set(tenant, mapping);
    return mapping;
  };
}
