/*
 * Sets up care gaps for the app: it builds the shared context from the configuration, creates the
 * service, and provides both to whatever is rendered inside.
 */
import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { CareGapContextProvider, type CareGapSDKConfig } from './CareGapContext';
import { CareGapNavigator } from './CareGapNavigator';
import { defaultContent } from './content';
import { CareGapFeatures } from './contract';
import { defaultStyles } from './styles';

export function CareGapSDK({ config, children }: { config: CareGapSDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: CareGapFeatures,
    initialState: config.appState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { careGap: careGapService } = useSDKServices(sdkContext, config);
  // Memoized so that consumers get the same object until the context or the service changes.
  const value = useMemo(() => ({ ...sdkContext, careGapService }), [sdkContext, careGapService]);

  // Children take the navigator's place; it appears only when they are null or undefined.
  return <CareGapContextProvider value={value}>{children ?? <CareGapNavigator />}</CareGapContextProvider>;
}
