import type { EndpointEntry, EndpointTable } from '@core/service';
import { mapValues } from '@core/utils';
import { clientOperations } from '@sdks/engagement/clients';

import { endpointTable } from './endpointTable';

interface Route {
  key: string;
  entry: EndpointEntry;
  pattern: RegExp;
  placeholders: number;
}

interface OperationMatch {
  key: string;
  entry: EndpointEntry;
  params: Record<string, string>;
}

function toRoute([key, entry]: [string, EndpointEntry]): Route {
  const [path = ''] = entry.endpoint.replace(/^https?:\/\/[^/]+/, '').split('?');
  const source = path
    .replace(/^\//, '')
    .replace(/[.*+?^$()|[\]\\]/g, '\\$&')
    .replace(/\{(\w+)\}/g, '(?<$1>[^/]+)');
  return { key, entry, pattern: new RegExp(`^/?${source}$`), placeholders: path.split('{').length - 1 };
}

/** A literal segment wins over a placeholder. */
function createRouter(table: EndpointTable) {
  const routes = Object.entries(table)
    .map(toRoute)
    .sort((a, b) => a.placeholders - b.placeholders);

  return (method: string, path: string): OperationMatch | undefined => {
    for (const { key, entry, pattern } of routes) {
      const match = entry.method === method ? pattern.exec(path) : null;
      if (!match) continue;
      const params = Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]);
      return { key, entry, params: Object.fromEntries(params) };
    }
    return undefined;
  };
}

const findEndpoint = createRouter(endpointTable);
const findClientOperation = createRouter(
  mapValues(clientOperations, ({ method, path }) => ({ endpoint: path, method })),
);

/** The wellness clients reach the same operations by addresses of their own, which the lines begin differently. */
const toSharedPath = (path: string) =>
  path
    .replace(/^\/secure\/engagement(?=\/)/, '')
    .replace(/^\/member\/public\/api\/tcp\/utility(?=\/content\/)/, '/public');

/** The operation that a back end runs for a request, by the path below its base address. */
export function findOperation(method: string, path: string): OperationMatch | undefined {
  const sharedPath = toSharedPath(path);
  return findEndpoint(method, sharedPath) ?? findClientOperation(method, sharedPath);
}
