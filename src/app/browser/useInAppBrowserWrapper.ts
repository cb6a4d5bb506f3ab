import { useEffect, useState } from 'react';

import { useInterval, useOnAppBackground } from '@core/hooks';
import type { InAppBrowserProps, WebviewSource, WebviewUrlParams } from '@core/host';
import { MessageType } from '@core/models';
import { getOrigin, maskSecrets } from '@core/safety';
import type { WebViewMessageEvent } from '@platform/webview';
import { CareURLConfig } from '@sdks/care/contract';

import type { BusinessContext } from '../business';
import { pageActivity, takePageActivity } from '../session/activity/pageActivity';
import { useTavrinContext } from '../state';
import { handleWebViewMessage } from './handleWebViewMessage';
import { dispatchInPage, type WebViewRef } from './pageEvents';

/** Where members wait for a doctor, with nothing to press. */
const VISITS: string[] = [CareURLConfig.VIRTUAL_CARE_SSO_REDIRECT, CareURLConfig.VIRTUAL_VISIT];
const MINUTE_MS = 60_000;

async function resolveSource(businessContext: BusinessContext, uri: string, params: WebviewUrlParams | undefined) {
  const source = await businessContext.getWebviewUrlProvider().resolveUrl(uri, params);
  // A configured address must not run a script or open a file of the app either.
  if (!getOrigin(source.uri)) throw new Error('Not a web address');
  return source;
}

export function useInAppBrowserWrapper(
  { beforeDocument, params, uri }: Pick<InAppBrowserProps, 'beforeDocument' | 'params' | 'uri'>,
  webViewRef: WebViewRef,
) {
  const { appState, businessContext, navigationHandler } = useTavrinContext();
  const [webviewSource, setWebviewSource] = useState<WebviewSource>();
  const [failed, setFailed] = useState(false);
  // As text, so that equal parameters in a new object do not sign the member on again.
  const query = JSON.stringify(params ?? null);
  const language = appState.appLanguage;

  useEffect(() => {
    let isLatest = true;
    resolveSource(businessContext, uri, JSON.parse(query) ?? undefined).then(
      (source) => isLatest && setWebviewSource(source),
      (error: unknown) => {
        businessContext.logger.warn(maskSecrets(`unable to set webview provider for ${uri} ${query}`), { error });
        if (isLatest) setFailed(true);
      },
    );
    return () => {
      isLatest = false;
    };
  }, [businessContext, language, query, uri]);

  useOnAppBackground(() => dispatchInPage(webViewRef, MessageType.APP_WENT_TO_BACKGROUND));

  useInterval(() => pageActivity.emit(), VISITS.includes(uri) ? MINUTE_MS : null);

  return {
    failed,
    onLoadError: () => setFailed(true),
    onTavrinWebViewMessageReceived(data: WebViewMessageEvent) {
      if (takePageActivity(data)) return;
      handleWebViewMessage({ beforeDocument, businessContext, data, navigationHandler, webViewRef });
    },
    webviewSource,
  };
}
