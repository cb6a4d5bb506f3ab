/*
 * Keeps a page's resolved address apart from whether its browser is visible. Opening a page
 * resolves a key to an address, and the browser is drawn once that address arrives.
 */
import { useState } from 'react';

import type { WebviewSource, WebviewUrlParams } from '@core/host';
import { InAppBrowser } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';

/** Opens a partner's page over the screen, which must draw `browser`. Each visit signs the member on afresh. */
export function usePartnerPage() {
  const { content, logger, webviewUrlProvider } = useBenefitsContextOnly();
  const { goBackButtonAccessibilityLabel, goForwardButtonAccessibilityLabel } = content.employeeAssistanceProgram;
  const [urlSource, setUrlSource] = useState<WebviewSource>();
  const [showWebView, setShowWebView] = useState(false);

  // Closing just hides the browser; the address stays until the next openPage.
  return {
    browser: urlSource && (
      <InAppBrowser
        headerOverrides={{ goBackButtonAccessibilityLabel, goForwardButtonAccessibilityLabel }}
        onClosePress={() => setShowWebView(false)}
        source={urlSource}
        visible={showWebView}
      />
    ),
    openPage: (key: string, params?: WebviewUrlParams) => {
      // Dropping the old address first keeps the previous page from showing while the new one
      // resolves. If that fails, nothing is drawn and a warning is logged.
      setUrlSource(undefined);
      setShowWebView(true);
      webviewUrlProvider
        .resolveUrl(key, params)
        .then(setUrlSource, (error: unknown) => logger.warn(`Failed to resolve the page ${key}`, { error }));
    },
  };
}
