import { type ReactNode, useMemo } from 'react';

import { DocumentsSDK } from '@sdks/documents';

import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';
import { getDocumentsSDKConfig } from './getDocumentsSDKConfig';

export function DocumentsWrapper({ children }: { children?: ReactNode }) {
  const appContext = useSignedInContext('Documents SDK requires logged in member');
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'documents'),
      ...getDocumentsSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
    }),
    [appContext],
  );
  return <DocumentsSDK config={config}>{children}</DocumentsSDK>;
}
