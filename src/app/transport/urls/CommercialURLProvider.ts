import type { WebviewSource, WebviewUrlParams } from '@core/host';

import { FETCH_BLOB } from '../endpoints';
import type { CommercialSessionHandler } from '../session/CommercialSessionHandler';
import { AbstractURLProvider } from './AbstractURLProvider';
import { isVendorSSO } from './urlKeys';
import { setDynamicUrlParams } from './urlParams';

export class CommercialURLProvider extends AbstractURLProvider<CommercialSessionHandler> {
  protected async resolveSsoUrl(
    url: string,
    params: WebviewUrlParams | undefined,
    key: string,
  ): Promise<WebviewSource> {
    // The cookies last a quarter of an hour, so every page starts with fresh ones.
    await this.sessionHandler.setCookiesForWebviews({ useWebkit: true });
    const { authorization } = this.sessionHandler.getSessionHeaders(FETCH_BLOB);
    return {
      // A vendor's sign-on passes its query on, and the vendor has no use for the portal's parameters.
      uri: setDynamicUrlParams(url, params, !isVendorSSO(key), this.businessContext.getLogsSessionId()),
      headers: authorization ? { authorization } : undefined,
    };
  }
}
