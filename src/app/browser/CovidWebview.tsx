/*
 * Shows the COVID resources page and compares the address of each navigation with one from the app
 * configuration.
 */
import { AppUrl, WebviewURLConfig } from '@core/models';

import { useTavrinContext } from '../state';
import { InAppBrowserWrapper } from './InAppBrowserWrapper';

/** The page's link to virtual care opens the app's own hub. */
export function CovidWebview() {
  const { businessContext, navigationHandler } = useTavrinContext();
  const redirectUrl = businessContext.getAppConfig().externalUrls.covid?.virtualCareRedirectUrl;

  return (
    <InAppBrowserWrapper
      onNavigationStateChange={({ url }) => {
        // The first check matters: `includes` is true for an empty text, so every page would
        // match.
        if (redirectUrl && url.includes(redirectUrl)) navigationHandler.linkTo({ action: AppUrl.VIRTUAL_CARE_HUB });
      }}
      uri={WebviewURLConfig.COVID_RESOURCES}
    />
  );
}
