// The standard parser and the phones' HTTP clients disagree about these, so an address holding one is nobody's.
const AMBIGUOUS_AUTHORITY = /^[^/]*\/\/[^/?#]*[\\@\s]/;

/** An origin that is written as the parser would write it. A phone takes long to load that parser. */
const PLAIN_ORIGIN = /^https?:\/\/[a-z\d.-]+(:[1-9]\d{3,4})?(?=[/?#]|$)/;

/** Scheme, host and port of a web address; absent for anything else. */
export function getOrigin(url: string): string | undefined {
  const [plainOrigin] = PLAIN_ORIGIN.exec(url) ?? [];
  if (plainOrigin) return plainOrigin;
  if (!/^https?:\/\/[^/]/i.test(url) || AMBIGUOUS_AUTHORITY.test(url)) return undefined;
  try {
    return new URL(url).origin.toLowerCase();
  } catch {
    return undefined;
  }
}

function isAt(origin: string, host: string): boolean {
  if (host.includes('://')) return getOrigin(host) === origin;
  const domain = host.toLowerCase();
  return (
    domain !== '' && origin.startsWith('https://') && (origin === `https://${domain}` || origin.endsWith(`.${domain}`))
  );
}

/**
 * Whether `url` may be sent a member's credentials. Each of `ownHosts` is a URL, whose origin must match exactly, or
 * a bare domain, which stands for itself and its subdomains over HTTPS.
 */
export function isOwnHost(url: string, ownHosts: Iterable<string>): boolean {
  const origin = getOrigin(url);
  if (!origin) return false;
  for (const host of ownHosts) if (isAt(origin, host)) return true;
  return false;
}
