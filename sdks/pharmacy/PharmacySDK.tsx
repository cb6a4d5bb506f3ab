import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { PharmacyFeatures } from './contract';
import { PharmacyContextProvider, type PharmacySDKConfig } from './PharmacyContext';

const defaultContent = { EN: {}, ES: {} };

export function PharmacySDK({ config, children }: { config: PharmacySDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: PharmacyFeatures,
    initialState: config.appState,
    syncState: config.appState,
  });
  const { pharmacy: pharmacyService } = useSDKServices(sdkContext, config);
  const value = useMemo(() => ({ ...sdkContext, pharmacyService }), [sdkContext, pharmacyService]);

  return <PharmacyContextProvider value={value}>{children}</PharmacyContextProvider>;
}
