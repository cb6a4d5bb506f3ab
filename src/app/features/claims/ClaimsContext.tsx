/*
 * Provides the claims SDK to its children. Claims build on other features, so the benefits,
 * documents and profile contexts and the incentives metrics must already surround this component.
 * Their services go into one config together with the line's own claims service and the app's
 * upload limit.
 */
import { type ReactNode, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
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

/**
 * forLine is called apart from its object, so it must not depend on this. Only the claims service
 * differs by line; payments use the same class on both.
 */
function getClaimsSDKConfig({ forLine }: BusinessContext): Pick<ClaimsSDKConfig, 'services'> {
  const Service = forLine({ COMMERCIAL: CommercialClaimsService, TOLVA: TolvaClaimsService });
  return {
    services: { claims: (context) => new Service(context), payments: (context) => new PaymentsService(context) },
  };
}

export function ClaimsContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Claims SDK requires logged in member');
  const metrics = useIncentivesMetrics('Claims SDK requires incentivesContext');
  // Being signed in is not enough here: the profile must have been loaded before this mounts, or
  // rendering stops with this error.
  if (!appContext.appState.memberContext.profile) throw new Error('profile is required for claims context');
  const { benefitsService } = useRequiredContext(BenefitsContext, 'Claims SDK requires benefitsContext');
  const { documentsService } = useRequiredContext(DocumentsContext, 'Claims SDK requires documentsContext');
  const { profileService } = useRequiredContext(ProfileContext, 'Claims SDK requires profileContext');

  // Each borrowed service is a dependency, so if a surrounding context hands out a new one, the
  // config follows. In return, those contexts should keep their services stable, or the claims SDK
  // gets a new config on every render.
  const config = useMemo(() => {
    const { appState, businessContext } = appContext;
    return {
      ...defaultSDKConfig(appContext, 'claims'),
      ...getClaimsSDKConfig(businessContext),
      appState: {
        memberContext: appState.memberContext,
        totalUploadSizeLimit: businessContext.getAppConfig().attachmentUploadSize.totalFilesLimit,
      },
      benefitsService,
      documentsService,
      metrics,
      profileService,
      webview: InAppBrowserWrapper,
      webviewUrlProvider: businessContext.getWebviewUrlProvider(),
    };
  }, [appContext, benefitsService, documentsService, profileService, metrics]);

  return <ClaimsSDK config={config}>{children}</ClaimsSDK>;
}
