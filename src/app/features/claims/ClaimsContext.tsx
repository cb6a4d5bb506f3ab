import { type ReactNode, use, useMemo } from 'react';

import { BenefitsContext } from '@sdks/benefits';
import {
  ClaimsSDK,
  type ClaimsSDKConfig,
  CommercialClaimsService,
  PaymentsService,
  TolvaClaimsService,
} from '@sdks/claims';
import { DocumentsContext } from '@sdks/documents';
import { ProfileContext } from '@sdks/profile';

import { InAppBrowserWrapper } from '../../browser';
import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { useIncentivesMetrics } from '../incentives/incentivesMetrics';
import { useSignedInContext } from '../useSignedInContext';

function getClaimsSDKConfig({ forLine }: BusinessContext): Pick<ClaimsSDKConfig, 'services'> {
  const Service = forLine({ COMMERCIAL: CommercialClaimsService, TOLVA: TolvaClaimsService });
  return {
    services: { claims: (context) => new Service(context), payments: (context) => new PaymentsService(context) },
  };
}

export function ClaimsContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Claims SDK requires logged in member');
  const metrics = useIncentivesMetrics('Claims SDK requires incentivesContext');
  const benefitsService = use(BenefitsContext)?.benefitsService;
  const documentsService = use(DocumentsContext)?.documentsService;
  const profileService = use(ProfileContext)?.profileService;
  if (!appContext.appState.memberContext.profile) throw new Error('profile is required for claims context');
  if (!benefitsService) throw new Error('Claims SDK requires benefitsContext');
  if (!documentsService) throw new Error('Claims SDK requires documentsContext');
  if (!profileService) throw new Error('Claims SDK requires profileContext');

  const config = useMemo(() => {
    const { appState, businessContext } = appContext;
    return {
      ...defaultSDKConfig(appContext, 'claims'),
      ...getClaimsSDKConfig(businessContext),
      appState: {
        memberContext: appState.memberContext,
        totalUploadSizeLimit: businessContext.getAppConfig().attachmentUploadSize.totalFilesLimit,
      },
      benefitsService: () => benefitsService,
      documentsService: () => documentsService,
      metrics,
      profileService: () => profileService,
      webview: InAppBrowserWrapper,
      webviewUrlProvider: businessContext.getWebviewUrlProvider(),
    };
  }, [appContext, benefitsService, documentsService, metrics, profileService]);

  return <ClaimsSDK config={config}>{children}</ClaimsSDK>;
}
