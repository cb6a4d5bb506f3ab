/*
 * Holds the configuration in force and publishes what is derived from it: services, texts, view
 * model classes, look and flags, each in its own subject. A new configuration goes through
 * `updateConfig`, which rebuilds only the costly parts whose inputs have changed. When the member
 * changes, the same path runs with a configuration stripped of the member. Navigation and tracking
 * go to the host through the configuration of the moment, so they follow each update.
 */
import { BehaviorSubject } from '@core/events';
import { onMemberChange, watchMember } from '@core/lifecycle';
import type { ProgramLink } from '@core/navigation';
import { createEmitter } from '@platform/emitter';

import type { ApiFetch } from '../clients/createApi';
import { createContent, type EngagementContent } from '../content';
import type { EngagementFeatures, EngagementRoutes } from '../contract';
import { images } from '../images';
import { headerRules } from './headerRules';
import { type SdkLook, sdkLook } from './look';
import { isShallowEqual, withEntries } from './records';
import { takeServiceParamsFrom } from './serviceParams';
import type { EngagementServices } from './services';
import type {
  ChatHours,
  EngagementConfig,
  LoadedTitle,
  ReplaceRequest,
  RouteParams,
  ScreenList,
  ServiceParams,
  ServiceScope,
  TrackMethod,
  ViewModelClass,
} from './types';

/** What the area is made of. The holder is handed it, because all of it reads the holder. */
export interface EngagementParts {
  buildServices: (scope: ServiceScope) => EngagementServices;
  getScreens: () => ScreenList;
  viewModels: Record<string, ViewModelClass>;
}

/** An answer that comes late must neither send nor open anything for the next member. */
function whileMemberStays(fetchApi: ApiFetch): ApiFetch {
  // The watch begins when a set of services is built, which ties that set to the member of that
  // time. It is asked again at each call, before anything is sent.
  const hasLeft = watchMember();
  return (url, request) => (hasLeft() ? Promise.reject(new Error('The member has left')) : fetchApi(url, request));
}

/**
 * Keeps language, brand and overrides, so texts and look stay as they are. The changed service
 * parameters make `updateConfig` build new services and the view model cache clear itself.
 */
const withoutMember = (config: EngagementConfig): EngagementConfig => ({
  ...config,
  contextLink: { emulated: false },
  features: new Set(),
  // A rejection rather than a throw, so callers meet it as an ordinary failed request.
  fetchApi: () => Promise.reject(new Error('No member is signed in')),
  serviceParams: { ...config.serviceParams, mbrUid: '', planCode: undefined, stateLob: '' },
});

/** The one place of the wellness area's state. It lasts as long as the app, and follows the member. */
export class Engagement {
  static instance?: Engagement;

  config: EngagementConfig;
  readonly dynamicConfig: BehaviorSubject<EngagementConfig>;
  readonly viewModels: BehaviorSubject<Record<string, ViewModelClass>>;
  readonly services: BehaviorSubject<EngagementServices>;
  readonly content: BehaviorSubject<EngagementContent>;
  readonly features: BehaviorSubject<ReadonlySet<string>>;
  readonly images = new BehaviorSubject(images);
  readonly look: BehaviorSubject<SdkLook>;
  readonly headerListener = createEmitter<LoadedTitle>();

  constructor(
    config: EngagementConfig,
    private readonly parts: EngagementParts,
  ) {
    this.config = config;
    this.viewModels = new BehaviorSubject(withEntries(parts.viewModels, config.viewModelOverrides));
    this.services = new BehaviorSubject(this.buildServices(config));
    this.content = new BehaviorSubject(createContent(config.language, config.contentOverrides));
    this.features = new BehaviorSubject(config.features);
    this.look = new BehaviorSubject(sdkLook(config.headerColor));
    this.dynamicConfig = new BehaviorSubject(config);
    takeServiceParamsFrom(this);
    // Reads `this.config` when the member changes, not now, so later updates are kept.
    onMemberChange(() => this.updateConfig(withoutMember(this.config)));
  }

  get serviceParams(): ServiceParams {
    return this.config.serviceParams;
  }

  get mockData(): boolean {
    return this.serviceParams.mockData;
  }

  updateConfig(config: EngagementConfig): void {
    const last = this.config;
    // Services are built with a language, so a new one needs new services even when the parameters
    // are equal.
    const hasNewLanguage = config.language !== last.language;
    // All is built before any of it is published: a failure leaves the last configuration in force.
    const services =
      hasNewLanguage ||
      !isShallowEqual(config.serviceParams, last.serviceParams) ||
      !isShallowEqual(config.serviceOverrides, last.serviceOverrides)
        ? this.buildServices(config)
        : undefined;
    // Compared by identity, because the overrides are nested: an equal but newly made object
    // builds the texts again.
    const content =
      hasNewLanguage || config.contentOverrides !== last.contentOverrides
        ? createContent(config.language, config.contentOverrides)
        : undefined;

    // Set before anything is published, so that a subscriber reading `serviceParams` already gets
    // the new ones.
    this.config = config;
    if (services) this.services.next(services);
    if (content) this.content.next(content);
    if (!isShallowEqual(config.viewModelOverrides, last.viewModelOverrides))
      this.viewModels.next(withEntries(this.parts.viewModels, config.viewModelOverrides));
    if (config.headerColor !== last.headerColor) this.look.next(sdkLook(config.headerColor));
    this.features.next(config.features);
    // Comes last because the view model cache clears itself on it. View models built after that
    // must find the new services and classes in place.
    this.dynamicConfig.next(config);
  }

  hasFeature(feature: EngagementFeatures): boolean {
    return this.features.getValue().has(feature);
  }

  hasScreen(route: EngagementRoutes): boolean {
    return this.parts.getScreens()[route] !== undefined;
  }

  /** The screens, with their titles in the language in force. */
  getStackNavigator(): ScreenList {
    const content = this.content.getValue();
    const rules = headerRules(content);
    // A screen's own options win over the header rules. Its own title is used only when the texts
    // have none for the route, or an empty one.
    const screens = Object.entries(this.parts.getScreens()).map(([route, screen]) => [
      route,
      {
        ...screen,
        navigationOptions: { ...rules[route], ...screen.navigationOptions },
        title: content.screenTitles[route] || screen.title,
      },
    ]);
    return this.config.createStackNavigator(Object.fromEntries(screens));
  }

  /**
   * The screen name is accepted but not passed on. Only 'trackState' is sent as 'state'; without a
   * method it is 'action'.
   */
  track = (_screen: string, tag: string, data?: Record<string, unknown>, method: TrackMethod = 'trackAction'): void => {
    this.config.track(method === 'trackState' ? 'state' : 'action', tag, data);
  };

  /**
   * An arrow field, like those below, because view models and hooks take it off the holder and
   * call it alone. `routeName` stands after the spread, so `options` cannot replace it.
   */
  navigate = (route: string, options?: { from?: readonly string[]; params?: RouteParams }): void =>
    this.config.navigation.navigate({ ...options, routeName: route });

  navigatePush = (request: { routeName: string; params?: RouteParams }): void => this.config.navigation.push(request);

  navigateReplace = (request: ReplaceRequest): void => this.config.navigation.replace(request);

  navigateBack = (options?: { from?: readonly string[] }): void =>
    this.config.navigation.pop({ from: options?.from, n: 1 });

  ssoNavigate = (payload: ProgramLink): void => this.config.ssoNavigate(payload);

  getChatHours = (programCode: string): Promise<ChatHours[]> => this.config.getChatHours(programCode);

  private buildServices(config: EngagementConfig): EngagementServices {
    const { fetchApi, language, serviceOverrides, serviceParams } = config;
    const services = this.parts.buildServices({ fetchApi: whileMemberStays(fetchApi), language, serviceParams });
    return withEntries(services, serviceOverrides);
  }
}

/** The state holder, for code that runs only once the area has started. */
export function getEngagement(): Engagement {
  if (!Engagement.instance) throw new Error('The wellness area has not been started');
  return Engagement.instance;
}
