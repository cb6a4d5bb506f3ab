import { PORTAL_DOMAINS } from '@context/shared/appConfig';
import type { EndpointTable } from '@core/service';

import type { ServiceConfig } from '../config/ServiceConfig';

/** The endpoints with an address of their own come last, because looking for them builds every feature's table. */
export function* listOwnHosts(configs: ServiceConfig[], endpointTable: EndpointTable): Iterable<string> {
  for (const config of configs) yield* config.hosts;
  yield* PORTAL_DOMAINS;
  for (const { endpoint } of Object.values(endpointTable)) if (endpoint.includes('://')) yield endpoint;
}
