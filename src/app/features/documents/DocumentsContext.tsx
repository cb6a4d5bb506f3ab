import { type ReactNode, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import { BenefitsContext } from '@sdks/benefits';
import {
  CommercialDocumentsService,
  DocumentsSDK,
  type DocumentsSDKConfig,
  TolvaDocumentsService,
} from '@sdks/documents';
import { ProfileContext } from '@sdks/profile';

import { InAppBrowserWrapper } from '../../browser';
import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

function getDocumentsSDKConfig({ forLine }: BusinessContext): Pick<DocumentsSDKConfig, 'services'> {
  const Service = forLine({ COMMERCIAL: CommercialDocumentsService, TOLVA: TolvaDocumentsService });
  return { services: { documents: (context) => new Service(context) } };
}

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
