/*
 * Provides the benefits SDK to the components below it, for a signed-in member. It needs the
 * profile and incentives contexts above it in the tree, because the SDK's configuration takes the
 * profile service and the metrics from them. The line of business decides which benefits service
 * the SDK creates.
 */
import { type ReactNode, useMemo, useState } from 'react';

import { useRequiredContext } from '@core/hooks';
import { getServerTime } from '@core/utils';
import { type BenefitsSDKConfig, BenefitsSDK, CommercialBenefitsService, TolvaBenefitsService } from '@sdks/benefits';
import { ProfileContext } from '@sdks/profile';

import { InAppBrowserWrapper } from '../../browser';
import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { storage, StorageNamespace } from '../../storage';
import { useIncentivesMetrics } from '../incentives/incentivesMetrics';
import { useSignedInContext } from '../useSignedInContext';

function getBenefitsSDKConfig({ forLine }: BusinessContext): Pick<BenefitsSDKConfig, 'services'> {
  const Service = forLine({ COMMERCIAL: CommercialBenefitsService, TOLVA: TolvaBenefitsService });
  // The class is picked once, while an instance is made at each call of the factory, with the
  // context passed to it.
  return { services: { benefits: (context) => new Service(context) } };
}

export function BenefitsContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Benefits SDK requires logged in member');
  const metrics = useIncentivesMetrics('Benefits SDK requires incentivesContext');
  const { profileService } = useRequiredContext(ProfileContext, 'Benefits SDK requires profileContext');

  // The initialiser runs at the first render, so the timestamp stays the same until this component
  // is mounted anew, however long the session lasts.
  const [serverTimestamp] = useState(() => getServerTime().toISOString());
  const store = useMemo(() => storage(StorageNamespace.Benefits), []);
  // The timestamp and the store keep their identity, so in practice a new configuration follows a
  // change of app context, profile service or metrics.
  const config = useMemo((): BenefitsSDKConfig => {
    const { appState, businessContext } = appContext;
    return {
      ...defaultSDKConfig(appContext, 'benefits'),
      ...getBenefitsSDKConfig(businessContext),
      appState: { memberContext: appState.memberContext, serverTimestamp },
      metrics,
      profileService,
      storage: store,
      webview: InAppBrowserWrapper,
      webviewUrlProvider: businessContext.getWebviewUrlProvider(),
    };
  }, [appContext, profileService, metrics, serverTimestamp, store]);

  return <BenefitsSDK config={config}>{children}</BenefitsSDK>;
}
