// The standard parser and the phones' HTTP clients disagree about these, so an address holding one is nobody's.
const AMBIGUOUS_AUTHORITY = /^[^/]*\/\/[^/?#]*[\\@\s]/;

/** Scheme, host and port of a web address; absent for anything else. */
export function getOrigin(url: string): string | undefined {
  if (!/^https?:\/\/[^/]/i.test(url) || AMBIGUOUS_AUTHORITY.test(url)) return undefined;
  try {
    return new URL(url).origin.toLowerCase();
  } catch {
    return undefined;
  }
}

/**
 * Whether `url` may be sent a member's credentials. Each of `ownHosts` is a URL, whose origin must match exactly, or
 * a bare domain, which stands for itself and its subdomains over HTTPS.
 */
export function isOwnHost(url: string, ownHosts: Iterable<string>): boolean {
  const origin = getOrigin(url);
  if (!origin) return false;
  return Array.from(ownHosts).some((host) => {
    if (host.includes('://')) return getOrigin(host) === origin;
    const domain = host.toLowerCase();
    return (
      domain !== '' &&
      origin.startsWith('https://') &&
      (origin === `https://${domain}` || origin.endsWith(`.${domain}`))
    );
  });
}
