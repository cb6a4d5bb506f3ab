import { type ReactNode, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import {
  ActionPlansService,
  ActivityTrackingService,
  BadgesService,
  EngagementContentService,
  InterestsService,
  MyHealthDashboardSDK,
  type MyHealthDashboardSDKConfig,
} from '@sdks/myhealthdashboard';
import { ProfileContext } from '@sdks/profile';

import { InAppBrowserWrapper } from '../../browser';
import { ssoPdf } from '../../browser/ssoPdf';
import { defaultSDKConfig } from '../../state';
import { getServiceConfig } from '../../transport/engagementServiceConfig';
import { useSignedInContext } from '../useSignedInContext';

/** One line for each service. */
function getMyHealthDashboardSDKConfig(): Pick<MyHealthDashboardSDKConfig, 'services'> {
  return {
    services: {
      actionPlansService: (context) => new ActionPlansService(context),
      activityTrackingService: (context) => new ActivityTrackingService(context),
      badgesService: (context) => new BadgesService(context),
      engagementContentService: (context) => new EngagementContentService(context),
      interestsService: (context) => new InterestsService(context),
    },
  };
}

export function MyHealthDashboardContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Dashboard SDK requires logged in user');
  const { profileService } = useRequiredContext(ProfileContext, 'My Health Dashboard SDK requires profileContext');

  const config = useMemo(() => {
    const { appState, businessContext } = appContext;
    const { damImageBasePath, imageBasePath, semImageBasePath } = getServiceConfig().endpoint;
    return {
      ...defaultSDKConfig(appContext, 'myHealthDashboard'),
      ...getMyHealthDashboardSDKConfig(),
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
