import { type ReactNode, use, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import { BenefitsContext } from '@sdks/benefits';
import { ChatbotContext } from '@sdks/chatbot';
import { ClaimsContext } from '@sdks/claims';
import { DashboardSDK, type DashboardSDKConfig } from '@sdks/dashboard';
import { PharmacyContext } from '@sdks/pharmacy';
import { ProfileContext } from '@sdks/profile';

import { InAppBrowserWrapper } from '../../browser';
import { defaultSDKConfig } from '../../state';
import { storage, StorageNamespace } from '../../storage';
import { BenefitsOnboarding } from '../benefits/onboarding/BenefitsOnboarding';
import { getProgramsService } from '../engagement/programTiles';
import { ssoNavigate } from '../engagement/ssoNavigate';
import { useSignedInContext } from '../useSignedInContext';
import { getDashboardSDKConfig } from './getDashboardSDKConfig';

/** The home assistant's way to the chat's offers of help. */
function useAssistantChatbot(): DashboardSDKConfig['assistantChatbot'] {
  const interventions = use(ChatbotContext)?.interventions;
  return useMemo(
    () =>
      interventions && {
        onIntervention: (listener) =>
          interventions.subscribe((offer) => {
            if (!offer) return;
            listener(offer);
            // Home has the offer now, and would make it again whenever it opens anew.
            interventions.next(undefined);
          }),
      },
    [interventions],
  );
}

export function useDashboardConfig(): DashboardSDKConfig {
  const appContext = useSignedInContext('Dashboard SDK requires logged in user');
  const { benefitsService } = useRequiredContext(BenefitsContext, 'Dashboard SDK requires benefitsContext');
  const { claimsService } = useRequiredContext(ClaimsContext, 'Dashboard SDK requires claimsContext');
  const { pharmacyService } = useRequiredContext(PharmacyContext, 'Dashboard SDK requires pharmacyContext');
  const { profileService } = useRequiredContext(ProfileContext, 'Dashboard SDK requires profileContext');

  const assistantChatbot = useAssistantChatbot();
  const store = useMemo(() => storage(StorageNamespace.Dashboard), []);
  return useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'dashboard'),
      ...getDashboardSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
      assistantChatbot,
      benefitsOnboardingComponent: BenefitsOnboarding,
      benefitsService,
      claimsService,
      engagementService: getProgramsService(appContext.businessContext),
      pharmacyService,
      profileService,
      ssoNavigationToEngagementProgram: ssoNavigate,
      storage: store,
      webview: InAppBrowserWrapper,
    }),
    [appContext, assistantChatbot, benefitsService, claimsService, pharmacyService, profileService, store],
  );
}

export function DashboardContext({ children }: { children: ReactNode }) {
  return <DashboardSDK config={useDashboardConfig()}>{children}</DashboardSDK>;
}
