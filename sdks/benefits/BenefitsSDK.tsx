import { type ReactNode, useMemo } from 'react';

import type { InAppBrowser, KeyValueStorage, SDKConfig, ServiceFactories, WebviewUrlProvider } from '@core/host';
import { useSDKContext, useSDKServices } from '@core/sdk';
import type { ProfileService } from '@sdks/profile/contract';

import { BenefitsContextProvider, type BenefitsContextValue } from './BenefitsContext';
import { BenefitsNavigator } from './BenefitsNavigator';
import { defaultContent } from './content';
import { BenefitsFeatures, type BenefitsService, type SelectedUser } from './contract';
import { getIllustration } from './illustrations';
import type { BenefitsServiceContext, BenefitsState } from './services/BenefitsServiceContext';
import { defaultStyles } from './styles';

export interface BenefitsConfig extends SDKConfig {
  appState: Omit<BenefitsState, 'selectedUser'>;
  profileService: () => ProfileService;
  services: ServiceFactories<{ benefits: BenefitsService }, BenefitsServiceContext>;
  storage: KeyValueStorage;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

const nobody: SelectedUser = { dateOfBirth: '', firstName: '', lastName: '', userId: '' };

function useBenefitsSDK(config: BenefitsConfig): BenefitsContextValue {
  const { appState, profileService, storage } = config;
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: BenefitsFeatures,
    getIllustration,
    initialState: { ...appState, selectedUser: nobody },
    styles: defaultStyles,
    syncState: appState,
  });
  const { benefits } = useSDKServices(sdkContext, config);

  return useMemo(
    () => ({ ...sdkContext, benefitsService: benefits, profileService: profileService(), unencryptedStorage: storage }),
    [benefits, profileService, sdkContext, storage],
  );
}

export function BenefitsSDK({ children, config }: { children?: ReactNode; config: BenefitsConfig }) {
  return (
    <BenefitsContextProvider value={useBenefitsSDK(config)}>
      {children ?? <BenefitsNavigator />}
    </BenefitsContextProvider>
  );
}
