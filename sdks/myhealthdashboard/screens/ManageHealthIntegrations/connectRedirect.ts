import { originalUrl, settings } from '@platform/settings';

/** What an address of the connect page means: only our own address, and nothing that looks like it, ends the visit. */
export function readRedirect(url: string): 'connected' | 'refused' | undefined {
  if (!URL.canParse(originalUrl(url))) return undefined;
  const { origin, pathname, searchParams } = new URL(originalUrl(url));
  const expected = new URL(settings.healthDataRedirectUrl);
  if (origin !== expected.origin || pathname !== expected.pathname) return undefined;
  return searchParams.has('error') ? 'refused' : 'connected';
}
