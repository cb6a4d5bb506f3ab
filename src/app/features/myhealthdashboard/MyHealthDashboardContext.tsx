/*
 * Puts the health dashboard SDK around its children for a signed-in member, inside the profile
 * context whose service it borrows. The config joins service factories, image paths from the
 * engagement endpoint, and the app's own browser and PDF sign-on. The business line decides two
 * things here directly: which chat hours adapter is used, and whether consent is asked for, which
 * is so for COMMERCIAL and not for TOLVA.
 */
import { type ReactNode, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import {
  ActionPlansService,
  ActivityTrackingService,
  BadgesService,
  CommercialChatHoursAdapter,
  EngagementContentService,
  InterestsService,
  MyHealthDashboardSDK,
  type MyHealthDashboardSDKConfig,
  ProgramsService,
  QuestionnaireService,
  SsoService,
  TolvaChatHoursAdapter,
} from '@sdks/myhealthdashboard';
import { ProfileContext } from '@sdks/profile';

import { InAppBrowserWrapper } from '../../browser';
import { ssoPdf } from '../../browser/ssoPdf';
import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { getServiceConfig } from '../../transport/engagementServiceConfig';
import { useSignedInContext } from '../useSignedInContext';

/** One line for each service. */
function getMyHealthDashboardSDKConfig({ forLine }: BusinessContext): Pick<MyHealthDashboardSDKConfig, 'services'> {
  // Resolved once for each config; the factories below run later, when the SDK hands them its
  // context.
  const ChatHoursAdapter = forLine({ COMMERCIAL: CommercialChatHoursAdapter, TOLVA: TolvaChatHoursAdapter });
  return {
    services: {
      actionPlansService: (context) => new ActionPlansService(context),
      activityTrackingService: (context) => new ActivityTrackingService(context),
      badgesService: (context) => new BadgesService(context),
      engagementContentService: (context) => new EngagementContentService(context),
      interestsService: (context) => new InterestsService(context),
      // The one service here that depends on the business line, through the adapter that it is
      // given.
      programsService: (context) => new ProgramsService(context, { chatHours: new ChatHoursAdapter() }),
      questionnaireService: (context) => new QuestionnaireService(context),
      ssoService: (context) => new SsoService(context),
    },
  };
}

export function MyHealthDashboardContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Dashboard SDK requires logged in user');
  // The profile service has to come from a context further out, so this component cannot be moved
  // outside it.
  const { profileService } = useRequiredContext(ProfileContext, 'My Health Dashboard SDK requires profileContext');

  const config = useMemo(() => {
    const { appState, businessContext } = appContext;
    // Read while the config is built, so a changed endpoint reaches the SDK with the next rebuild
    // and not before.
    const { damImageBasePath, imageBasePath, semImageBasePath } = getServiceConfig().endpoint;
    return {
      ...defaultSDKConfig(appContext, 'myHealthDashboard'),
      ...getMyHealthDashboardSDKConfig(businessContext),
      asksForConsent: businessContext.forLine({ COMMERCIAL: true, TOLVA: false }),
      appState: { memberContext: appState.memberContext },
      brightcoveConfig: businessContext.getAppConfig().brightcove,
      damImageBasePath,
      imageBasePath,
      profileService,
      semImageBasePath,
      ssoPdf: ssoPdf(businessContext),
      webview: InAppBrowserWrapper,
      webviewUrlProvider: businessContext.getWebviewUrlProvider(),
    };
  }, [appContext, profileService]);
  return <MyHealthDashboardSDK config={config}>{children}</MyHealthDashboardSDK>;
}
