import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { IncentivesFeatures } from './contract';
import { IncentivesContextProvider, type IncentivesSDKConfig } from './IncentivesContext';
import { IncentivesNavigator } from './IncentivesNavigator';
import { defaultStyles } from './styles';

export function IncentivesSDK({ config, children }: { config: IncentivesSDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: IncentivesFeatures,
    initialState: config.appState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { incentives: incentivesService } = useSDKServices(sdkContext, config);
  const value = useMemo(() => ({ ...sdkContext, incentivesService }), [sdkContext, incentivesService]);

  return <IncentivesContextProvider value={value}>{children ?? <IncentivesNavigator />}</IncentivesContextProvider>;
}
