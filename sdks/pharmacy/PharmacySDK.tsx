import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { PharmacyFeatures } from './contract';
import { PharmacyContextProvider, type PharmacySDKConfig } from './PharmacyContext';
import { PharmacyNavigator } from './PharmacyNavigator';
import { defaultStyles } from './styles';

export function PharmacySDK({ config, children }: { config: PharmacySDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: PharmacyFeatures,
    initialState: config.appState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { pharmacy: pharmacyService } = useSDKServices(sdkContext, config);
  const value = useMemo(() => ({ ...sdkContext, pharmacyService }), [sdkContext, pharmacyService]);

  return <PharmacyContextProvider value={value}>{children ?? <PharmacyNavigator />}</PharmacyContextProvider>;
}
