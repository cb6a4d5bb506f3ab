/*
 * Turns a table of endpoints into a lookup from method and path to operation. Each endpoint
 * becomes an anchored pattern once, when the router is created, and a request then takes the first
 * route that fits. A path that fits none yields `undefined`, which is left to the caller.
 */
import type { EndpointEntry, EndpointTable } from '@core/service';

interface Route {
  key: string;
  entry: EndpointEntry;
  pattern: RegExp;
  placeholders: number;
}

export interface RouteMatch {
  key: string;
  entry: EndpointEntry;
  params: Record<string, string>;
}

function toRoute([key, entry]: [string, EndpointEntry]): Route {
  const [path = ''] = entry.endpoint.replace(/^https?:\/\/[^/]+/, '').split('?');
  // Braces stay unescaped here, since the next step turns them into named groups: `/plans/{id}`
  // becomes `plans/(?<id>[^/]+)`, with one placeholder.
  const source = path
    .replace(/^\//, '')
    .replace(/[.*+?^$()|[\]\\]/g, '\\$&')
    .replace(/\{(\w+)\}/g, '(?<$1>[^/]+)');
  return { key, entry, pattern: new RegExp(`^/?${source}$`), placeholders: path.split('{').length - 1 };
}

/** Finds the operation of a request. A literal segment wins over a placeholder. */
export function createRouter(table: EndpointTable) {
  const routes = Object.entries(table)
    .map(toRoute)
    .sort((a, b) => a.placeholders - b.placeholders);

  return (method: string, path: string): RouteMatch | undefined => {
    for (const { key, entry, pattern } of routes) {
      const match = entry.method === method ? pattern.exec(path) : null;
      if (!match) continue;
      const params = Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]);
      return { key, entry, params: Object.fromEntries(params) };
    }
    return undefined;
  };
}
