import { useSDKContext } from '@core/sdk';

import { type AboutConfig, AboutContextProvider } from './AboutContext';
import { AboutNavigator } from './AboutNavigator';
import { en } from './content/en';
import { es } from './content/es';
import { AboutFeatures } from './contract';

const defaults = { content: { EN: en, ES: es }, featureNames: AboutFeatures, initialState: {} };

export function AboutSDK({ config }: { config: AboutConfig }) {
  return (
    <AboutContextProvider value={useSDKContext(config, defaults)}>
      <AboutNavigator />
    </AboutContextProvider>
  );
}
