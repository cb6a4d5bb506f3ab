/*
 * Entry component that turns the host's config into a working benefits context and renders the
 * navigator under it. The SDK context is built first, the services are created from it, and both
 * are merged with the storage into one provider value.
 */
import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { BenefitsContextProvider, type BenefitsSDKConfig } from './BenefitsContext';
import { BenefitsNavigator } from './BenefitsNavigator';
import { defaultContent } from './content';
import { BenefitsFeatures, type SelectedUser } from './contract';
import { getIllustration } from './illustrations';
import { defaultStyles } from './styles';

/**
 * Placeholder for the initial state, so selectedUser is an object from the first render and
 * readers need no null check.
 */
const nobody: SelectedUser = { dateOfBirth: '', firstName: '', lastName: '', userId: '' };

export function BenefitsSDK({ children, config }: { children?: ReactNode; config: BenefitsSDKConfig }) {
  const { appState, storage } = config;
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: BenefitsFeatures,
    getIllustration,
    initialState: { ...appState, selectedUser: nobody },
    styles: defaultStyles,
    syncState: appState,
  });
  const { benefits: benefitsService } = useSDKServices(sdkContext, config);
  // Memoized because a new object on each render would make the context's consumers render again
  // even when nothing in it had changed.
  const value = useMemo(
    () => ({ ...sdkContext, benefitsService, unencryptedStorage: storage }),
    [benefitsService, sdkContext, storage],
  );

  // Children replace the navigator rather than joining it, so a host can show a single piece of
  // the SDK inside the same context.
  return <BenefitsContextProvider value={value}>{children ?? <BenefitsNavigator />}</BenefitsContextProvider>;
}
