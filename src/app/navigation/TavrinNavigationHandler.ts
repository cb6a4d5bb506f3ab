import { CommonActions, getActionFromState, type LinkingOptions, type ParamListBase } from '@react-navigation/native';

import { openLink } from '@core/device';
import { withTimeout } from '@core/errors';
import type { LinkRequest, MaintenanceInterceptor, NavigationHandler, ScreenNavigation } from '@core/host';
import { AppUrl, BACK_TO_PREVIOUS_PARAM, Business, isOfEnumType } from '@core/models';
import { isAllowedLink } from '@core/safety';
import { showAlert } from '@platform/alert';
import { appLinkPrefixes, links } from '@platform/links';

import { clearInitialUrl, getInitialUrl, mayHaveInitialUrl } from '../initialUrl';
import { isNavigableNotification, NotificationEvent, pushNotificationsService } from '../push';
import { getActiveRoute, getActiveRoutes } from './getActiveRoute';
import { findScreenPath, type LinkingConfig, resolveAppUrl } from './linkingConfig';
import {
  extractAppPath,
  isOutsideAddress,
  normalizePathname,
  parseUrl,
  withoutQueryValues,
  withQuery,
} from './links/appPath';
import { claimedPaths } from './links/linkTables';
import { getWebLinkFromShortSmDeepLink, isShortSmDeepLink, shortSmService } from './links/shortLinks';
import { withoutSpokenWords } from './links/spokenWords';
import { getAppUrlFromUniversalDeepLink } from './links/universalLinks';
import { getAppUrlFromWebDeepLink, isWebDeepLink } from './links/webLinks';
import { getMaintenanceUrl } from './maintenance/checkMaintenanceMode';
import { createMaintenanceInterceptor } from './maintenance/createMaintenanceInterceptor';
import type { NavigationHost } from './NavigationHost';
import { navigationRef } from './navigationRef';
import { HIDE_CHAT_PARAM } from './routeParams';
import { CommercialNavigationRouter } from './routers/CommercialNavigationRouter';
import type { TavrinNavigationRouter } from './routers/TavrinNavigationRouter';
import { TolvaNavigationRouter } from './routers/TolvaNavigationRouter';

// The first screen waits for this lookup.
const SHORT_LINK_TIME_LIMIT = 10_000;

const isAppUrl = isOfEnumType(AppUrl);

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** A feature that is still starting keeps to the screens that one link asked of it, and would lose the next link. */
function forgetUnopenedScreens(): void {
  const opened = navigationRef.getRootState();
  const depthOf = (state: typeof opened | undefined) => getActiveRoutes(state).length;
  if (depthOf(navigationRef.getState()) > depthOf(opened)) navigationRef.resetRoot(opened);
}

/** The one way between destinations: for features, for incoming links and for tapped notifications. */
export class TavrinNavigationHandler implements NavigationHandler {
  readonly appPrefixes = appLinkPrefixes;
  readonly maintenanceInterceptor: MaintenanceInterceptor;
  private readonly navigationRouter: TavrinNavigationRouter;
  private held?: { appState: object; config: LinkingConfig };
  /** The link that the mounted tree was started with, and that tree's way of opening a later one. */
  private startUrl?: string;
  private onUrl?: (url: string) => Promise<void>;

  constructor(
    private readonly businessContext: NavigationHost,
    private readonly buildConfig: (businessContext: NavigationHost) => LinkingConfig,
  ) {
    const Router = businessContext.business === Business.TOLVA ? TolvaNavigationRouter : CommercialNavigationRouter;
    this.navigationRouter = new Router(businessContext);
    this.maintenanceInterceptor = createMaintenanceInterceptor(businessContext, this);
  }

  /** Follows the app state, which decides the tree that is mounted and the flags that choose its screens. */
  get config(): LinkingConfig {
    const appState = this.businessContext.state.current;
    // It has no screens while the signed-in app is still loading.
    if (this.held?.appState !== appState || Object.keys(this.held.config.screens).length === 0)
      this.held = { appState, config: this.buildConfig(this.businessContext) };
    return this.held.config;
  }

  get linkingOptions(): LinkingOptions<ParamListBase> {
    const { config, getInitialURL, resolve, subscribe } = this;
    // The container gets app URLs, which have lost their prefix already.
    return { prefixes: [''], config, getInitialURL, getStateFromPath: resolve, subscribe };
  }

  // Links from inside the app

  linkTo = ({ action, params, backToPrevious }: LinkRequest): void => {
    this.linkToAppUrl(action, backToPrevious ? { ...params, [BACK_TO_PREVIOUS_PARAM]: true } : params).catch(
      (error: unknown) => this.businessContext.logger.warn(`failed linkTo ${withoutQueryValues(action)}`, { error }),
    );
  };

  canLinkTo = (action: string): boolean => {
    const appUrl = this.toAppUrl(action);
    return appUrl === undefined ? isAllowedLink(action) : this.leadsSomewhere(appUrl);
  };

  /** False when the destination could not be opened. */
  async linkToAppUrl(url: string, params: object = {}): Promise<boolean> {
    const appUrl = this.toAppUrl(url);
    const link = appUrl === undefined ? url : withoutSpokenWords(appUrl);
    const route = await this.handleNavigableUrl(withQuery(link, params));
    if (!route) return true;

    const state = this.resolve(getMaintenanceUrl(this.businessContext, route) ?? route);
    if (!state || !navigationRef.isReady()) {
      this.businessContext.logger.warn(`failed linkTo ${withoutQueryValues(route)}, ${JSON.stringify(this.config)}`);
      return false;
    }

    // A query holds nothing but text, so every other value is handed to the screen as it was given.
    const screen = getActiveRoute(state);
    const typed = Object.entries(params).filter(([, value]) => value != null && typeof value !== 'string');
    if (screen && typed.length > 0) screen.params = { ...screen.params, ...Object.fromEntries(typed) };

    // Within the open feature, the screen that asked lies right beneath, and the flag would lead past it.
    const [feature, openFeature] = [state, navigationRef.getRootState()].map((each) => getActiveRoutes(each)[0]?.name);
    if (screen && BACK_TO_PREVIOUS_PARAM in params && feature === openFeature)
      screen.params = { ...screen.params, [BACK_TO_PREVIOUS_PARAM]: undefined };

    forgetUnopenedScreens();
    const action = getActionFromState(state, this.config);
    if (action) navigationRef.dispatch(action);
    else navigationRef.reset(state);
    return true;
  }

  getAppUrlForScreen(screenName: string): string | undefined {
    return findScreenPath(this.config, screenName);
  }

  requestHideChat = (navigation: ScreenNavigation): void => {
    navigation.dispatch(CommonActions.setParams({ [HIDE_CHAT_PARAM]: true }));
  };

  // Links from outside

  getInitialURL = (): Promise<string | undefined> | undefined => {
    this.startUrl = undefined;
    if (mayHaveInitialUrl()) return this.openInitialUrl();
    // After a promise the container would draw its screens in a second pass.
    this.logIncoming('gotInitialUrl', undefined);
    return undefined;
  };

  private async openInitialUrl(): Promise<string | undefined> {
    const url = await getInitialUrl();
    this.startUrl = url;
    this.logIncoming('gotInitialUrl', url);
    if (!url) return undefined;
    const appUrl = await this.process(url);
    await this.spend(url, appUrl);
    if (!appUrl) return undefined;
    await nextFrame();
    return appUrl;
  }

  subscribe = (listener: (appUrl: string) => void): (() => void) => {
    const { state } = this.businessContext;
    const { loggedIn } = state.current;
    // Around a login or logout no tree can open a link. It stays pending for the next one.
    const isMounted = () => navigationRef.isReady() && state.current.loggedIn === loggedIn;
    let received = 0;
    const onUrl = async (url: string) => {
      this.logIncoming('updatedUrl', url);
      if (!isMounted()) return;
      const turn = ++received;
      const appUrl = await this.process(url);
      // A press on the open tab goes back to its first screen only then, and would take the link's screen along.
      await nextFrame();
      // A short link is looked up first, and a newer link may have been opened by then.
      if (turn < received || (appUrl && !isMounted())) return;
      await this.spend(url, appUrl);
      if (!appUrl) return;
      forgetUnopenedScreens();
      listener(appUrl);
    };
    this.onUrl = onUrl;
    const stopListeningToLinks = links.onUrl((url) => void onUrl(url));
    const taps = pushNotificationsService.addListener(NotificationEvent.NOTIFICATION, (notification) => {
      if (isNavigableNotification(notification) && notification.userInteraction) void onUrl(notification.data.appUrl);
    });
    return () => {
      stopListeningToLinks();
      taps.remove();
    };
  };

  /** Opens a link that came in after the tree had asked for its first one, but before it could navigate. */
  async openPendingLink(): Promise<void> {
    const url = await getInitialUrl();
    if (url && url !== this.startUrl) await this.onUrl?.(url);
  }

  /** The app URL that an incoming link stands for, or false when there is nothing to open. */
  async processDeepLink(url: string): Promise<string | false> {
    const path = extractAppPath(this.appPrefixes, url);
    if (path === undefined) return false;
    const link = (isShortSmDeepLink(path) && (await this.lookUpShortLink(path))) || url;
    const appUrl = this.toAppUrl(link);
    if (appUrl !== undefined) return this.handleNavigableUrl(withoutSpokenWords(appUrl));
    // A short link must not lead to another site.
    return extractAppPath(this.appPrefixes, link) === undefined ? false : this.handleNavigableUrl(link);
  }

  async handleNavigableUrl(url: string): Promise<string | false> {
    if (!isOutsideAddress(url)) return this.navigationRouter.getRoute(url);
    await openLink(url);
    return false;
  }

  /** Undefined when the link could not be processed. */
  private async process(url: string): Promise<string | false | undefined> {
    const { getAppContent, logger, state } = this.businessContext;
    try {
      const appUrl = await this.processDeepLink(url);
      const isMissing = appUrl && isAppUrl(parseUrl(appUrl).pathname.toLowerCase()) && !this.resolve(appUrl);
      if (isMissing && state.current.loggedIn) {
        const { body, title } = getAppContent().unavailableLink;
        showAlert(title, body);
      }
      return appUrl;
    } catch (error) {
      logger.warn('failed to process a link', { error, url: withoutQueryValues(url) });
      return undefined;
    }
  }

  /** A link that the signed-out tree cannot open stays pending, and is offered again after login. */
  private async spend(url: string, appUrl: string | false | undefined): Promise<void> {
    const isSpent = this.businessContext.state.current.loggedIn || appUrl === false || (appUrl && this.resolve(appUrl));
    // A newer link may have taken this one's place meanwhile.
    if (isSpent && (await getInitialUrl()) === url) clearInitialUrl();
  }

  private lookUpShortLink(path: string): Promise<string | undefined> {
    return withTimeout({ name: 'short link', timeout: SHORT_LINK_TIME_LIMIT }, () =>
      getWebLinkFromShortSmDeepLink(path, shortSmService(this.businessContext.serviceProvider)),
    );
  }

  /**
   * Maps a link of ours, whether the app's, the member web site's or a universal one. None for any other address, nor for
   * a page of our web site that only a browser can show.
   */
  private toAppUrl(link: string): string | undefined {
    const path = extractAppPath(this.appPrefixes, isOutsideAddress(link) ? link : link.replace(/^\/*/, '/'));
    if (path === undefined) return undefined;
    const mapped = (isWebDeepLink(path) && getAppUrlFromWebDeepLink(path)) || path;
    const appUrl = getAppUrlFromUniversalDeepLink(mapped) ?? mapped;
    return /^https?:/i.test(link) && this.isPage(path) ? undefined : appUrl;
  }

  /** What the system has handed to the app, it would hand back: the browser gets only the rest. */
  private isPage(path: string): boolean {
    const pathname = normalizePathname(path).toLowerCase();
    const isPending = !this.businessContext.state.current.loggedIn && isAppUrl(pathname);
    return !claimedPaths.includes(pathname) && !isPending && !this.leadsSomewhere(path);
  }

  private leadsSomewhere(appUrl: string): boolean {
    const target = this.navigationRouter.getReplacement(appUrl) ?? appUrl;
    return isOutsideAddress(target) ? isAllowedLink(target) : this.resolve(target) !== undefined;
  }

  private readonly resolve = (appUrl: string) => resolveAppUrl(appUrl, this.config);

  private logIncoming(message: string, url: string | undefined): void {
    this.businessContext.logger.info(message, { url: withoutQueryValues(url), navigation: true, remote: true });
  }
}
