import queryString from 'query-string';

/** Whether the hosted page has ended at `url`, and if so, whether it answers the request that carried `state`. */
export function checkRedirect(url: string, redirectUri: string, state: string): 'elsewhere' | 'genuine' | 'forged' {
  const { url: address, query } = queryString.parseUrl(url);
  if (address !== redirectUri) return 'elsewhere';
  return query.state === state ? 'genuine' : 'forged';
}
