import queryString from 'query-string';

import { appendQuery } from '@core/utils';

/** A key that was given more than once has a list. */
export type Query = Partial<Record<string, string | string[]>>;

export interface ParsedUrl {
  pathname: string;
  query: Query;
}

const ORIGIN = /^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i;

export function parseUrl(url: string): ParsedUrl {
  const parsed = queryString.parseUrl(url.replace(ORIGIN, ''), { sort: false });
  const entries = Object.entries(parsed.query).map(([name, value]) => [
    name,
    Array.isArray(value) ? value.map((item) => item ?? '') : (value ?? ''),
  ]);
  return { pathname: parsed.url, query: Object.fromEntries(entries) };
}

/** Adds the parameters that a query can carry; a list repeats its key. */
export function withQuery(url: string, params: object): string {
  const pairs = Object.entries(params).flatMap(([name, value]: [string, unknown]) =>
    [value]
      .flat()
      .filter((item) => typeof item === 'string' || typeof item === 'number' || typeof item === 'boolean')
      .map((item) => [name, item] as const),
  );
  return appendQuery(url, pairs);
}

export function lowerPathname(url: string): string {
  const { pathname } = parseUrl(url);
  return url.replace(pathname, () => pathname.toLowerCase());
}

export function normalizePathname(path: string): string {
  const { pathname } = parseUrl(path);
  if (pathname === '' || pathname === '/') return path;
  return pathname.replace(/^\/?/, '/').replace(/\/$/, '');
}

export function isOutsideAddress(url: string): boolean {
  return /^[a-z][a-z\d+.-]*:/i.test(url);
}

/**
 * To the navigator an encoded letter is the letter itself, and a doubled or last slash nothing, so whoever decides by the
 * pathname must see it so too. A malformed one leads nowhere.
 */
const unifyPathname = (address: string) =>
  address.replace(/^[^?]*/, (pathname) => {
    try {
      const parts = pathname.split('/').filter(Boolean).map(decodeURIComponent);
      return `/${parts.map(encodeURIComponent).join('/')}`;
    } catch {
      return pathname;
    }
  });

/**
 * The path and query behind one of the app's prefixes. A bare path, as a push notification carries it, is ours too. The
 * fragment is left out: the navigator would read on behind it.
 */
export function extractAppPath(prefixes: readonly string[], url: string): string | undefined {
  const [address = ''] = url.split('#');
  if (/^\/(?!\/)/.test(address)) return unifyPathname(address);
  for (const prefix of prefixes) {
    if (!address.toLowerCase().startsWith(prefix.toLowerCase())) continue;
    const rest = address.slice(prefix.length);
    // Anything else after a host would make it another host.
    if (prefix.endsWith('/') || /^[/?#]/.test(rest)) return unifyPathname(rest.replace(/^\/*/, '/'));
  }
  return undefined;
}

/** A link's query may hold tokens and member ids. */
export function withoutQueryValues(url: string | undefined): string | undefined {
  if (url === undefined) return undefined;
  const names = Object.keys(parseUrl(url).query);
  return url.replace(/[?#].*$/s, () => (names.length > 0 ? `?${names.join('&')}` : ''));
}
