/*
 * Defines what the health area shares with its screens through one context. The host passes a
 * config with its own helpers and a factory for each service; the context value holds the same
 * helpers, the finished services, and the texts, styles, flags and state from the SDK context.
 * Components reach all of this through the hooks made at the end.
 */
import type { InAppBrowser, SDKConfig, ServiceFactories, WebviewUrlProvider } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { ProfileService } from '@sdks/profile/contract';

import type { MyHealthDashboardContent } from './content';
import type { MyHealthDashboardFeatures, MyHealthDashboardParamList } from './contract';
import type { GetDashboardIllustration } from './illustrations';
import type { GetDashboardImage } from './illustrations/images';
import type { BadgesService } from './services/badges/BadgesService';
import type { EngagementContentService } from './services/news/EngagementContentService';
import type { InterestsService } from './services/news/InterestsService';
import type { ActionPlansService } from './services/plans/ActionPlansService';
import type { ProgramsService } from './services/programs/ProgramsService';
import type { QuestionnaireService } from './services/questionnaires/QuestionnaireService';
import type { DashboardServiceContext, ImagePaths } from './services/serviceContext';
import type { SsoService } from './services/sso/SsoService';
import type { ActivityTrackingService } from './services/tracking/ActivityTrackingService';
import type { MyHealthDashboardState } from './state';
import type { MyHealthDashboardStyles } from './styles';

/** What the host hands over and the screens use as it is. */
interface FromHost extends ImagePaths {
  /** Whether the back end can record the member's consent to the health check-in. */
  asksForConsent: boolean;
  /** The member's account with the host of the videos. */
  brightcoveConfig: { accountId: string; policyKey: string };
  profileService: ProfileService;
  /** Downloads a PDF and shows it. */
  ssoPdf: (url: string) => Promise<void>;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

/** One line for each service. */
interface OwnServices {
  /**
   * This list is used twice: the config asks for a factory for each entry, and the context value
   * offers the finished service under the same name. A new line here therefore obliges the host to
   * supply a factory.
   */
  actionPlansService: ActionPlansService;
  activityTrackingService: ActivityTrackingService;
  badgesService: BadgesService;
  engagementContentService: EngagementContentService;
  interestsService: InterestsService;
  programsService: ProgramsService;
  questionnaireService: QuestionnaireService;
  ssoService: SsoService;
}

export interface MyHealthDashboardSDKConfig extends SDKConfig, FromHost {
  /**
   * The member comes from the host's state and becomes part of the area's own state, instead of
   * being passed as a separate value.
   */
  appState: { memberContext: MemberContext };
  /**
   * Each factory is typed to work with `DashboardServiceContext`, so a service can rely on what
   * that type offers and on nothing else of the host.
   */
  services: ServiceFactories<OwnServices, DashboardServiceContext>;
}

export interface MyHealthDashboardContextValue
  extends
    SDKContext<MyHealthDashboardContent, MyHealthDashboardStyles, MyHealthDashboardFeatures, MyHealthDashboardState>,
    FromHost,
    OwnServices {
  /**
   * Pictures come from the area itself, not from the host, which is why these two are missing from
   * the config.
   */
  getIllustration: GetDashboardIllustration;
  getImage: GetDashboardImage;
}

/**
 * `useMyHealthDashboardContext` takes the name of a part, such as 'badge', and gives the styles of
 * that part. The navigator is built with `useMyHealthDashboardContextOnly` instead.
 */
export const {
  Context: MyHealthDashboardContext,
  Provider: MyHealthDashboardContextProvider,
  useContext: useMyHealthDashboardContext,
  useContextOnly: useMyHealthDashboardContextOnly,
} = createSDKContext<MyHealthDashboardContextValue, MyHealthDashboardParamList>('MyHealthDashboard');
