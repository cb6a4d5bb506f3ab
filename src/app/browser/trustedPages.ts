import { getWebviewHosts, getWebviewUrl } from '@context/shared/appConfig';
import { isOwnHost } from '@core/safety';
import { originalUrl } from '@platform/settings';

import type { BusinessContext } from '../business';

type Host = Pick<BusinessContext, 'getAppConfig' | 'serviceProvider'>;

/** Whether an address lies on one of our sites or of our partners'. */
export function isTrustedPage(pageUrl: string, host: Host): boolean {
  const url = originalUrl(pageUrl);
  return host.serviceProvider.isOwnHost(url) || isOwnHost(url, getWebviewHosts(host.getAppConfig()));
}

/**
 * Anyone can write the `uri` of a link, and the page would show under the app's own header and be sent the member's
 * session. So only sites that we open ourselves count, not whatever else stands below our domains.
 */
export function isTrustedLink(uri: string, host: Host): boolean {
  // The web view fills in what stands in braces, and a browser drops tabs and line breaks: it would open another address.
  if (/[{}\t\n\r]/.test(uri)) return false;
  const appConfig = host.getAppConfig();
  if (getWebviewUrl(uri, appConfig) !== undefined) return true;
  const portal = originalUrl(appConfig.portalOrigin ?? '');
  return isOwnHost(originalUrl(uri), [...getWebviewHosts(appConfig), ...host.serviceProvider.getHosts(), portal]);
}
