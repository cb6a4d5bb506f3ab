import { type ReactNode, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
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
  const { benefitsService } = useRequiredContext(BenefitsContext, 'Dashboard SDK requires benefitsContext');
  const { claimsService } = useRequiredContext(ClaimsContext, 'Dashboard SDK requires claimsContext');
  const { pharmacyService } = useRequiredContext(PharmacyContext, 'Dashboard SDK requires pharmacyContext');
  const { profileService } = useRequiredContext(ProfileContext, 'Dashboard SDK requires profileContext');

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
