import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { DocumentsFeatures } from './contract';
import { DocumentsContextProvider, type DocumentsSDKConfig } from './DocumentsContext';

const content = { EN: {}, ES: {} };

export function DocumentsSDK({ config, children }: { config: DocumentsSDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content,
    featureNames: DocumentsFeatures,
    initialState: config.appState,
    syncState: config.appState,
  });
  const { documents: documentsService } = useSDKServices(sdkContext, config);
  const value = useMemo(() => ({ ...sdkContext, documentsService }), [sdkContext, documentsService]);

  return <DocumentsContextProvider value={value}>{children}</DocumentsContextProvider>;
}
