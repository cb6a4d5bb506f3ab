import { type ReactNode, use, useMemo } from 'react';

import { handleSSONavigation } from '@core/navigation';
import { BenefitsContext } from '@sdks/benefits';
import { ClaimsContext } from '@sdks/claims';
import { DashboardSDK, type DashboardSDKConfig } from '@sdks/dashboard';
import { PharmacyContext } from '@sdks/pharmacy';
import { ProfileContext } from '@sdks/profile';

import { InAppBrowserWrapper } from '../../browser';
import { defaultSDKConfig } from '../../state';
import { storage, StorageNamespace } from '../../storage';
import { BenefitsOnboarding } from '../benefits/onboarding/BenefitsOnboarding';
import { useSignedInContext } from '../useSignedInContext';
import { getDashboardSDKConfig } from './getDashboardSDKConfig';

export function useDashboardConfig(): DashboardSDKConfig {
  const appContext = useSignedInContext('Dashboard SDK requires logged in user');
  const benefitsService = use(BenefitsContext)?.benefitsService;
  const claimsService = use(ClaimsContext)?.claimsService;
  const pharmacyService = use(PharmacyContext)?.pharmacyService;
  const profileService = use(ProfileContext)?.profileService;
  if (!benefitsService) throw new Error('Dashboard SDK requires benefitsContext');
  if (!claimsService) throw new Error('Dashboard SDK requires claimsContext');
  if (!pharmacyService) throw new Error('Dashboard SDK requires pharmacyContext');
  if (!profileService) throw new Error('Dashboard SDK requires profileContext');

  const store = useMemo(() => storage(StorageNamespace.Dashboard), []);
  return useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'dashboard'),
      ...getDashboardSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
      benefitsOnboardingComponent: BenefitsOnboarding,
      benefitsService,
      claimsService,
      pharmacyService,
      profileService,
      ssoNavigationToEngagementProgram: handleSSONavigation,
      storage: store,
      webview: InAppBrowserWrapper,
    }),
    [appContext, benefitsService, claimsService, pharmacyService, profileService, store],
  );
}

export function DashboardContext({ children }: { children: ReactNode }) {
  return <DashboardSDK config={useDashboardConfig()}>{children}</DashboardSDK>;
}
