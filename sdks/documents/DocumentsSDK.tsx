import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { DocumentsFeatures } from './contract';
import { DocumentsContextProvider, type DocumentsSDKConfig } from './DocumentsContext';
import { DocumentsNavigator } from './DocumentsNavigator';
import { defaultStyles } from './styles';

export function DocumentsSDK({ config, children }: { config: DocumentsSDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: DocumentsFeatures,
    initialState: config.appState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { documents: documentsService } = useSDKServices(sdkContext, config);
  const value = useMemo(() => ({ ...sdkContext, documentsService }), [sdkContext, documentsService]);

  return <DocumentsContextProvider value={value}>{children ?? <DocumentsNavigator />}</DocumentsContextProvider>;
}
