import type { WebviewUrlParams } from '@core/host';
import { appendQuery } from '@core/utils';
import { device } from '@platform/device';
import { system } from '@platform/system';

/** Adds the parameters that the URL does not carry yet, so that adding them again changes nothing. */
export function addMissingParams(url: string, params: WebviewUrlParams = {}): string {
  const query = /\?([^#]*)/.exec(url)?.[1] ?? '';
  const present = new Set(query.split('&').map((pair) => pair.split('=')[0]));
  return appendQuery(
    url,
    Object.entries(params).filter(([name]) => !present.has(encodeURIComponent(name))),
  );
}

/** Fills "{name}" placeholders; `addAppParams` also tells the portal that the app frames the page. */
export function setDynamicUrlParams(
  url: string,
  params: WebviewUrlParams = {},
  addAppParams = false,
  mobileSessionId?: string,
): string {
  const appParams = {
    appVersion: device.appVersion,
    isMobileRequest: system.isIOS ? 'ios' : 'Android',
    isOneApp: true,
    mobileSessionId,
  };
  const address = addAppParams ? addMissingParams(url, { ...params, ...appParams }) : url;
  return address.replace(/\{(\w+)\}/g, (placeholder, name: string) => {
    const value = Object.hasOwn(params, name) ? params[name] : undefined;
    return value == null || value === '' ? placeholder : encodeURIComponent(value);
  });
}
