import { openLink } from '@core/device';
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

/** Hands phone, mail, text-message and map links to the system, and lets the web view load everything else. */
export function shouldStartLoad({ url }: WebViewRequest): boolean {
  if (!SYSTEM_SCHEMES.some((scheme) => url.toLowerCase().startsWith(scheme))) return true;
  openLink(url).catch((error: unknown) => consoleLog.error(`Failed to open native link: ${url}`, error));
  return false;
}
