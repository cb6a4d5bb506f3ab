import { getDomain } from 'tldts';

/** The domain that a host shares with its siblings. An address or "localhost" has none. */
export const parentDomainOf = (hostname: string): string | null => getDomain(hostname, { allowPrivateDomains: true });
