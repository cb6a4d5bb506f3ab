import { cookies } from '@platform/cookies';
import { parentDomainOf } from '@platform/cookies/parentDomain';

const COOKIE_LIFETIME_MS = 15 * 60 * 1000;

function createCookie(domain: string | undefined, name: string, value: string) {
  return { name, value, domain, path: '/', expires: new Date(Date.now() + COOKIE_LIFETIME_MS).toISOString() };
}

/** Stores cookies for the URL's host and its siblings. Values that are absent are skipped. */
export async function storeWebviewCookies(
  url: string,
  values: Record<string, string | undefined>,
  useWebkit?: boolean,
): Promise<void> {
  const { origin, hostname } = new URL(url);
  const parentDomain = parentDomainOf(hostname);
  const domain = parentDomain ? `.${parentDomain}` : undefined;
  await Promise.all(
    Object.entries(values).flatMap(([name, value]) =>
      value ? [cookies.set(origin, createCookie(domain, name, value), useWebkit)] : [],
    ),
  );
}

/** The name and value of one "Set-Cookie" header, without its attributes. */
export function parseSetCookie(header: string): { name: string; value: string } | undefined {
  const [, name, value = ''] = /^\s*([^\s;=]+)=([^;]*)/.exec(header) ?? [];
  return name ? { name, value } : undefined;
}
