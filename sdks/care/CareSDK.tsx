/*
 * Puts together the value that care screens read from context: the shared SDK context, built from
 * the host's config and the care defaults, plus the care service.
 */
import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { CareContextProvider, type CareSDKConfig } from './CareContext';
import { defaultContent } from './content';
import { CareFeatures } from './contract';
import { getIllustration } from './illustrations';
import { defaultStyles } from './styles';

/** The care center's context. The host mounts its navigators inside. */
export function CareSDK({ config, children }: { config: CareSDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: CareFeatures,
    getIllustration,
    initialState: config.appState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  // The services are built from the context, so this has to come after it.
  const { care: careService } = useSDKServices(sdkContext, config);
  // Memoized so that consumers render again only when one of the two parts changes.
  const value = useMemo(() => ({ ...sdkContext, careService }), [sdkContext, careService]);

  return <CareContextProvider value={value}>{children}</CareContextProvider>;
}
