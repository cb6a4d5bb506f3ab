import type { IconNames } from '@components';
import type { ComponentType } from 'react';

import type { Brand, Language } from '@core/models';
import type { ProgramLink } from '@core/navigation';

import type { ApiFetch } from '../clients/createApi';
import type { EngagementRoutes } from '../contract';
import type { AbstractViewModel } from './AbstractViewModel';
import type { Engagement } from './Engagement';
import type { EngagementServices } from './services';

export interface ServiceParams {
  basePath: string;
  contentPath: string;
  damImageBasePath: string;
  imagePath: string;
  semImageBasePath: string;
  /** The member's encrypted id. */
  mbrUid: string;
  mockData: boolean;
  stateLob: string;
  serviceEndpointPaths: { programsGraphql: string; engageMessageGraphql: string };
  planCode?: string;
  isSnapMember?: boolean;
  /** Laid over the options of every request for badges. */
  globalOptions?: Record<string, unknown>;
}

/** What the area's services are built with. */
export interface ServiceScope {
  serviceParams: ServiceParams;
  /** Sends a request to the wellness back end, with the headers of the member's session. */
  fetchApi: ApiFetch;
  language: Language;
}

/** The host's view of the member. */
export interface ContextLink {
  brand?: Brand;
  /** Dentists answer messages of the member's line. */
  canAskDentist?: boolean;
  /** A representative acts as the member. */
  emulated: boolean;
  firstName?: string;
  /** The earliest day that a self-reported activity may have. */
  contractEffectiveDate?: string;
  hideInAppModal?: () => void;
}

export interface ChatHours {
  scheduleDay: string;
  openTime: string;
  closeTime: string;
  timeZone: string;
}

export type RouteParams = Record<string, unknown>;
export type TrackMethod = 'trackAction' | 'trackState';

interface FromScreen {
  /** The screens that may ask for it. On any other the member has gone on by themselves, and nothing happens. */
  from?: readonly string[];
}

interface RouteRequest extends FromScreen {
  /** An `EngagementRoutes` value, a host screen or, for `navigate`, an `AppUrl`. */
  routeName: string;
  params?: RouteParams;
}

export interface ReplaceRequest extends RouteRequest {
  /** The screen to go back to from the new one. Whatever has been opened from it ends, not only the open screen. */
  above?: string;
}

export interface NavigationService {
  getNavigationParams: (properties: { route?: { params?: object } }) => RouteParams;
  navigate: (request: RouteRequest) => void;
  pop: (request: FromScreen & { n: number }) => void;
  push: (request: RouteRequest) => void;
  replace: (request: ReplaceRequest) => void;
}

/** A title that is known only once its screen has loaded. */
export interface LoadedTitle {
  route: EngagementRoutes;
  title: string;
}

export interface ScreenOptions {
  /** Without the swipe back. */
  gesturesEnabled?: boolean;
  /** The screen draws a header of its own, with a way back. */
  hasOwnHeader?: boolean;
  isBackButtonHidden?: boolean;
  /** Opens another screen. "{categoryName}" in its tag stands for the header's title. */
  rightButton?: { accessibilityLabel: string; name: IconNames; screen: EngagementRoutes; tag?: string };
}

export interface SdkScreen {
  /** The parameters that say what the screen shows. When a link changes one while it is open, it starts anew. */
  about?: readonly string[];
  /** A function, so that the screen's code is evaluated when it is first opened. */
  getComponent: () => ComponentType;
  /** What the header takes from the parameters of the screen. */
  getHeader?: (params: RouteParams) => { isBackButtonHidden?: boolean; title?: string };
  /** It reports that something is done. Once left, no way back from another screen leads to it. */
  isEnd?: boolean;
  navigationOptions?: ScreenOptions;
  /** The address that links have for it, where that is not its route. */
  path?: string;
  title?: string;
}

export type ScreenList = Partial<Record<EngagementRoutes, SdkScreen>>;

export type ViewModelClass = new (engagement: Engagement) => AbstractViewModel<object>;

/** What the host starts the area with, and hands over anew whenever any of it has changed. */
export interface EngagementConfig extends ServiceScope {
  serviceOverrides: Partial<EngagementServices>;
  viewModelOverrides: Record<string, ViewModelClass>;
  /** The host's texts for the language, laid over the area's own. */
  contentOverrides?: object;
  features: ReadonlySet<string>;
  /** The ground of the headers: the brand's secondary color. */
  headerColor?: string;
  contextLink: ContextLink;
  getImage: (path: string) => string;
  getDamImage: (fileName: string) => string;
  getSemImage: (fileName: string) => string;
  createStackNavigator: (screens: ScreenList) => ScreenList;
  navigation: NavigationService;
  track: (kind: 'action' | 'state', tag: string, data?: Record<string, unknown>) => void;
  ssoNavigate: (payload: ProgramLink) => void;
  getChatHours: (programCode: string) => Promise<ChatHours[]>;
}
