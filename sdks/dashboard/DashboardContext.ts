import { type ComponentType, createContext, type RefObject, use } from 'react';
import type { ImageSourcePropType } from 'react-native';

import type { InAppBrowser, KeyValueStorage, SDKConfig, ServiceFactories } from '@core/host';
import { Dashboard, type MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BenefitsService } from '@sdks/benefits/contract';
import type { ClaimsService } from '@sdks/claims/contract';
import type { PharmacyService } from '@sdks/pharmacy/contract';
import type { ProfileService } from '@sdks/profile/contract';

import type { DigitalCareGuideLevel } from './components/CareGuide/progress';
import type { DashboardContent } from './content';
import type {
  AssistantChatbot,
  DashboardFeatures,
  DashboardParamList,
  OpenProgramLink,
  PersonalizationService,
  ProgramsService,
} from './contract';
import type { GetDashboardIllustration } from './illustrations';
import type { GetDashboardImage } from './illustrations/images';
import type { DigitalCareGuideService } from './services/DigitalCareGuideService';
import type { GenAiService } from './services/genAi/GenAiService';
import type { InAppNotificationService, LoggingContext } from './services/notifications/InAppNotificationService';
import type { DashboardStyles } from './styles';

export interface DashboardState {
  digitalCareGuideLevel: DigitalCareGuideLevel;
  /** The highest level of the care guide that the back end has been told of. */
  lastSubmittedLevel: number;
  memberContext: MemberContext;
  showBenefitsOnboardingModal: boolean;
  unreadMessagesCount: number;
}

/** What the host hands over and the screens use as it is. */
interface FromHost {
  /** Without it the assistant never offers a live agent. */
  assistantChatbot?: AssistantChatbot;
  benefitsOnboardingComponent?: ComponentType<{ onOnboardingClose: () => void }>;
  benefitsService: BenefitsService;
  claimsService: ClaimsService;
  /** Without it the dashboard shows no programs. */
  engagementService?: ProgramsService;
  /** Whether this line's benefits tell how far a member is toward the plan's limits. */
  hasPlanProgress: boolean;
  /** The page on which the member's state renews Medicaid. */
  medicaidRenewalUrl?: string;
  personalizationService: PersonalizationService;
  pharmacyService: PharmacyService;
  profileService: ProfileService;
  ssoNavigationToEngagementProgram: OpenProgramLink;
  storage: KeyValueStorage;
  webview: InAppBrowser;
}

interface OwnServices {
  careGuideService: DigitalCareGuideService;
  genAiService: GenAiService;
  inAppNotificationService: InAppNotificationService;
}

export interface DashboardSDKConfig extends SDKConfig, FromHost {
  appState: Pick<DashboardState, 'memberContext'>;
  brandLogo?: ImageSourcePropType;
  services: ServiceFactories<OwnServices, LoggingContext>;
}

export interface DashboardContextValue
  extends SDKContext<DashboardContent, DashboardStyles, DashboardFeatures, DashboardState>, FromHost, OwnServices {
  getIllustration: GetDashboardIllustration;
  getImage: GetDashboardImage;
  /** Holds the function that loads the action items again, while they are on screen. */
  refreshSeedsRef: RefObject<(() => void) | undefined>;
}

export const {
  Provider: DashboardContextProvider,
  useContext: useDashboardContext,
  useContextOnly: useDashboardContextOnly,
} = createSDKContext<DashboardContextValue, DashboardParamList>('Dashboard');

/** The surface on which action items are shown. */
export const OriginContext = createContext(Dashboard.ActionItem.Origin.HOME);

export const useOriginContext = () => use(OriginContext);
