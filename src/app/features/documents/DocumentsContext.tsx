import { type ReactNode, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import { BenefitsContext } from '@sdks/benefits';
import { DocumentsSDK } from '@sdks/documents';
import { ProfileContext } from '@sdks/profile';

import { InAppBrowserWrapper } from '../../browser';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';
import { getDocumentsSDKConfig } from './getDocumentsSDKConfig';

export function DocumentsContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Documents SDK requires logged in member');
  const { benefitsService } = useRequiredContext(BenefitsContext, 'Documents SDK requires benefitsContext');
  const { profileService } = useRequiredContext(ProfileContext, 'Documents SDK requires profileContext');

  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'documents'),
      ...getDocumentsSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
      benefitsService,
      profileService,
      webview: InAppBrowserWrapper,
    }),
    [appContext, benefitsService, profileService],
  );
  return <DocumentsSDK config={config}>{children}</DocumentsSDK>;
}
