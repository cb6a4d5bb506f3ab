import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { type BenefitsSDKConfig, BenefitsContextProvider, type BenefitsContextValue } from './BenefitsContext';
import { BenefitsNavigator } from './BenefitsNavigator';
import { defaultContent } from './content';
import { BenefitsFeatures, type SelectedUser } from './contract';
import { getIllustration } from './illustrations';
import { defaultStyles } from './styles';

const nobody: SelectedUser = { dateOfBirth: '', firstName: '', lastName: '', userId: '' };

function useBenefitsSDK(config: BenefitsSDKConfig): BenefitsContextValue {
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

export function BenefitsSDK({ children, config }: { children?: ReactNode; config: BenefitsSDKConfig }) {
  return (
    <BenefitsContextProvider value={useBenefitsSDK(config)}>
      {children ?? <BenefitsNavigator />}
    </BenefitsContextProvider>
  );
}
