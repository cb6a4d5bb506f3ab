import { useSDKContext } from '@core/sdk';

import { type AboutConfig, AboutContextProvider } from './AboutContext';
import { AboutNavigator } from './AboutNavigator';
import { defaultContent } from './content/screens';
import { AboutFeatures } from './contract';

const defaults = { content: defaultContent, featureNames: AboutFeatures, initialState: {} };

export function AboutSDK({ config }: { config: AboutConfig }) {
  return (
    <AboutContextProvider value={useSDKContext(config, defaults)}>
      <AboutNavigator />
    </AboutContextProvider>
  );
}
