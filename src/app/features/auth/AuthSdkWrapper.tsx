import { use, useMemo, useState } from 'react';

import { AuthSDK, type AuthSDKConfig } from '@sdks/auth';

import { AppInitContext, defaultSDKConfig, useTavrinContext } from '../../state';
import { getSecureStorage, SecureStorageNamespace, storage, StorageNamespace } from '../../storage';
import { getHasOfflineIdCards, removeSavedIdCards } from '../idcard/getHasOfflineIdCards';
import { getAuthSDKConfig } from './getAuthSDKConfig';

export function AuthSdkWrapper() {
  const appContext = useTavrinContext();
  const { appUpdateAvailable } = use(AppInitContext);
  const [stores] = useState(() => ({
    secureStorage: getSecureStorage(SecureStorageNamespace.AuthSDK),
    unencryptedStorage: storage(StorageNamespace.AuthSDK),
  }));

  const config = useMemo((): AuthSDKConfig => {
    const { appState, businessContext, setBusinessContext } = appContext;
    return {
      ...defaultSDKConfig(appContext, 'auth'),
      ...getAuthSDKConfig(businessContext),
      ...stores,
      appState: { business: businessContext.business, memberState: appState.memberContext.state },
      appUpdateAvailable,
      // The login's screens go away once it has succeeded, and must not take the new session with them.
      endSession: async () => {
        if (!businessContext.state.current.loggedIn) await businessContext.endSession();
      },
      getHasOfflineIdCards,
      oktaAuthorizationUrl: businessContext.getAppConfig().externalUrls.auth?.oktaLogin,
      removeSavedIdCards,
      setBusinessContext,
      // Asked for late: an environment that this line lacks must fail the login, not the screen that leads out of it.
      webviewUrlProvider: {
        resolveUrl: (key, params) => businessContext.getWebviewUrlProvider().resolveUrl(key, params),
      },
    };
  }, [appContext, appUpdateAvailable, stores]);

  return <AuthSDK config={config} />;
}
