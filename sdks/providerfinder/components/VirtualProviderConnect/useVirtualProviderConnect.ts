/*
 * Decides whether a provider can be reached online and what pressing the connect button does. A
 * press opens a link, goes to a screen of the app, or first stores a consent id so that a
 * disclaimer can be shown. Continuing from the disclaimer completes the sign-in that the press
 * held back.
 */
import { useState } from 'react';

import { openOutside } from '@core/device';
import { AppUrl } from '@core/models';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';

export interface VirtualProviderConnectProps {
  provider: Pick<
    Provider,
    'onlineProvider' | 'onlineUrl' | 'providerName' | 'virtualProvider' | 'virtualProviderAction'
  >;
}

export function useVirtualProviderConnect({ provider }: VirtualProviderConnectProps) {
  const { navigationHandler } = useProviderFinderContextOnly();
  const [disclaimerId, setDisclaimerId] = useState<string>();
  const { onlineProvider, onlineUrl, virtualProvider, virtualProviderAction: action } = provider;
  // One target is enough; `consentId` is not a target, so it does not count.
  const isReachable = Boolean(action?.internalRedirectId || action?.ssoKey || action?.virtualCareUrl);

  const signInAtVendor = (virtualCareSsoKey: string) =>
    navigationHandler.linkTo({ action: AppUrl.VIRTUAL_CARE_SSO, params: { virtualCareSsoKey } });

  return {
    disclaimerId,
    // The first match wins: internal redirect, sign-in with consent, sign-in without, then the
    // care URL. With an `ssoKey` and a `consentId`, the press only stores the id. Without
    // `virtualProvider` or an action, `onlineUrl` is used.
    onConnectPress() {
      if (!virtualProvider || !action) {
        if (onlineUrl) openOutside(onlineUrl);
        return;
      }
      const { consentId, internalRedirectId, ssoKey, virtualCareUrl } = action;
      if (internalRedirectId) navigationHandler.linkTo({ action: AppUrl.VIRTUAL_CARE_HUB });
      else if (ssoKey && consentId) setDisclaimerId(consentId);
      else if (ssoKey) signInAtVendor(ssoKey);
      else if (virtualCareUrl) openOutside(virtualCareUrl);
    },
    onDisclaimerCancelPress: () => setDisclaimerId(undefined),
    // The key is read again from the provider, since only the consent id was stored. Clearing the
    // id ends the pending disclaimer, as canceling does.
    onDisclaimerContinuePress() {
      if (action?.ssoKey) signInAtVendor(action.ssoKey);
      setDisclaimerId(undefined);
    },
    onlineProvider,
    showConnect: Boolean((onlineProvider && onlineUrl) || (virtualProvider && isReachable)),
    virtualProvider,
  };
}
