import { PORTAL_DOMAINS } from '@context/shared/appConfig';
import type { EndpointTable } from '@core/service';

import type { ServiceConfig } from '../config/ServiceConfig';

export function listOwnHosts(configs: ServiceConfig[], endpointTable: EndpointTable): string[] {
  const absoluteEndpoints = Object.values(endpointTable)
    .map(({ endpoint }) => endpoint)
    .filter((endpoint) => endpoint.includes('://'));
  return [...configs.flatMap((config) => config.hosts), ...absoluteEndpoints, ...PORTAL_DOMAINS];
}
