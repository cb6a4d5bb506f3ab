/*
 * Sets up the SDK for the time before login, so it uses the app context that does not demand a
 * signed-in user. Stored accounts are read once on mount, and nothing is drawn until that read has
 * ended. The SDK also receives the setter by which it can change the line of business.
 */
import { use, useEffect, useMemo, useState } from 'react';

import { ImageAsset } from '@context/shared/branding';
import { accountManager } from '@sdks/auth';
import type { StoredAccount } from '@sdks/auth/contract';
import { type ColdStateSDKConfig, ColdStateSDK } from '@sdks/coldstate';

import { InAppBrowserWrapper } from '../../browser';
import { AppInitContext, defaultSDKConfig, useTavrinContext } from '../../state';
import { getAboutContent } from '../about/getAboutContent';
import { getHasOfflineIdCards } from '../idcard/getHasOfflineIdCards';

function useStoredAccounts(): StoredAccount[] | undefined {
  const [accounts, setAccounts] = useState<StoredAccount[]>();
  useEffect(() => {
    // A failed read becomes an empty list, so the member still gets the screen, just without
    // accounts to pick. Undefined is kept for a read that is still under way.
    accountManager.getStoredAccounts().then(setAccounts, () => setAccounts([]));
  }, []);
  return accounts;
}

export function ColdStateSdkWrapper() {
  const appContext = useTavrinContext();
  const appInit = use(AppInitContext);
  const storedAccounts = useStoredAccounts();

  // An empty list is truthy and yields a config; only undefined holds it back.
  const config = useMemo((): ColdStateSDKConfig | undefined => {
    const { appState, businessContext, setBusinessContext } = appContext;
    return (
      storedAccounts && {
        ...defaultSDKConfig(appContext, 'coldState'),
        ...appInit,
        aboutContent: getAboutContent(appContext),
        appState: { memberContext: appState.memberContext, storedAccounts },
        getHasOfflineIdCards,
        logo: businessContext.getImage(ImageAsset.BRAND_LOGO),
        setBusinessContext,
        webview: InAppBrowserWrapper,
        // Asked for late: this screen must also work in an environment that the line of business lacks.
        webviewUrlProvider: { resolveUrl: async (key) => businessContext.getWebviewUrlProvider().resolveUrl(key) },
      }
    );
  }, [appContext, appInit, storedAccounts]);

  return config ? <ColdStateSDK config={config} /> : null;
}
