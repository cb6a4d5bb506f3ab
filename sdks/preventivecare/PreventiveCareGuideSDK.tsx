import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { PreventiveCareGuideFeatures } from './contract';
import {
  PreventiveCareGuideContextProvider,
  type PreventiveCareGuideSDKConfig,
  type PreventiveCareGuideState,
} from './PreventiveCareGuideContext';
import { PreventiveCareGuideNavigator } from './PreventiveCareGuideNavigator';
import { defaultStyles } from './styles';

export function PreventiveCareGuideSDK({
  config,
  children,
}: {
  config: PreventiveCareGuideSDKConfig;
  children?: ReactNode;
}) {
  const initialState: PreventiveCareGuideState = {
    ...config.appState,
    markedAsDone: false,
    showMarkAsDoneDrawer: false,
  };
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: PreventiveCareGuideFeatures,
    initialState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { preventiveCareGuide: preventiveCareGuideService } = useSDKServices(sdkContext, config);
  const value = useMemo(
    () => ({ ...sdkContext, preventiveCareGuideService }),
    [sdkContext, preventiveCareGuideService],
  );

  return (
    <PreventiveCareGuideContextProvider value={value}>
      {children ?? <PreventiveCareGuideNavigator />}
    </PreventiveCareGuideContextProvider>
  );
}
