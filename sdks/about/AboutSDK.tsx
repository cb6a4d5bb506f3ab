/*
 * Mounts the About feature: useSDKContext joins the host's config with the feature's defaults, and
 * the provider passes the result to the navigator and its screens.
 */
import { useSDKContext } from '@core/sdk';

import { type AboutSDKConfig, AboutContextProvider } from './AboutContext';
import { AboutNavigator } from './AboutNavigator';
import { defaultContent } from './content';
import { AboutFeatures } from './contract';

/**
 * Kept outside the component, so that every render passes the same object.
 */
const defaults = { content: defaultContent, featureNames: AboutFeatures, initialState: {} };

export function AboutSDK({ config }: { config: AboutSDKConfig }) {
  return (
    <AboutContextProvider value={useSDKContext(config, defaults)}>
      <AboutNavigator />
    </AboutContextProvider>
  );
}
