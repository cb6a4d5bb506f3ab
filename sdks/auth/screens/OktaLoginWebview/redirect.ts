import queryString from 'query-string';

import { getOrigin } from '@core/safety';

/** Whether the hosted page has ended at `url`, and if so, whether it answers the request that carried `state`. */
export function checkRedirect(url: string, redirectUri: string, state: string): 'elsewhere' | 'genuine' | 'forged' {
  const { url: address, query } = queryString.parseUrl(url);
  if (address !== redirectUri) return 'elsewhere';
  return query.state === state ? 'genuine' : 'forged';
}

/** The last part of the path of one of the identity provider's own pages; empty for any other address. */
export function pageNameOf(url: string, providerUrl = ''): string {
  const origin = getOrigin(url);
  if (!origin || origin !== getOrigin(providerUrl)) return '';
  return queryString.parseUrl(url).url.split('/').at(-1) ?? '';
}
