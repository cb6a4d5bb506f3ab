import { openLink } from '@core/device';
import { isAllowedLink } from '@core/safety';
import { consoleLog } from '@core/utils';
import type { WebViewRequest } from '@platform/webview';

const SYSTEM_SCHEMES = ['geo:', 'maps:', 'mailto:', 'sms:', 'tel:', 'telprompt:'];

// A phone's web view asks the app only about listed origins, so the system's schemes must be listed to be handed on.
export const ALLOWED_ORIGINS = [
  // Frames that a page fills itself.
  'about:*',
  'http://*',
  'https://*',
  'blob:*',
  'intent://*',
  ...SYSTEM_SCHEMES.map((scheme) => `${scheme}*`),
];

const isIntent = (url: string) => /^intent:/i.test(url);

/** An Android link to an app holds the address that the app opens, and one for phones without that app. */
function readIntent(url: string): string {
  const [, address = '', fields = ''] = /^intent:(.*?)#Intent(;.*)/i.exec(url) ?? [];
  const link = `${/;scheme=([^;]*)/.exec(fields)?.[1]}:${address}`;
  return isAllowedLink(link) ? link : decodeURIComponent(/;S\.browser_fallback_url=([^;]*)/.exec(fields)?.[1] ?? '');
}

const openNativeLink = async (url: string) => openLink(isIntent(url) ? readIntent(url) : url);

/** Hands links to the phone, mail, messages, maps and other apps to the system, and has the page load the rest. */
export function shouldStartLoad({ url }: WebViewRequest): boolean {
  // Android's web view would put an error in the place of the page for a link to an app.
  if (!isIntent(url) && !SYSTEM_SCHEMES.some((scheme) => url.toLowerCase().startsWith(scheme))) return true;
  openNativeLink(url).catch((error: unknown) => consoleLog.error(`Failed to open native link: ${url}`, error));
  return false;
}
