import { isWebPage } from '@microapps/runtime/device';

import { openOutside } from '@core/device';
import { isAllowedLink } from '@core/safety';

/** What makes an element of a web page a link. A phone has none. */
export function getLinkAttributes(href: string | undefined, target: string) {
  if (!isWebPage() || !href || !isAllowedLink(href)) return undefined;
  return { href, ...(target === '_blank' && { hrefAttrs: { rel: 'noopener noreferrer', target } }) };
}

/** On a web page the browser follows the link's own address. */
export function openAddress(href: string): void {
  if (!isWebPage()) openOutside(href);
}
