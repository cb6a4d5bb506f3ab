import { CommonActions, getActionFromState, type LinkingOptions, type ParamListBase } from '@react-navigation/native';

import { openLink } from '@core/device';
import type { LinkRequest, MaintenanceInterceptor, NavigationHandler, ScreenNavigation } from '@core/host';
import { AppUrl, BACK_TO_PREVIOUS_PARAM, Business, isOfEnumType } from '@core/models';
import { isAllowedLink } from '@core/safety';
import { appLinkPrefixes } from '@platform/links';

import { forgetUnopenedScreens } from './forgetUnopenedScreens';
import { getActiveRoute, getActiveRoutes } from './getActiveRoute';
import { findScreenPath, type LinkingConfig, resolveAppUrl } from './linkingConfig';
import { extractAppPath, isOutsideAddress, normalizePathname, withoutQueryValues, withQuery } from './links/appPath';
import { IncomingLinks } from './links/IncomingLinks';
import { claimedPaths } from './links/linkTables';
import { restrictLink } from './links/restrictLink';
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

const isAppUrl = isOfEnumType(AppUrl);

/** The one way between destinations, for features and for what `IncomingLinks` follows. */
export class TavrinNavigationHandler implements NavigationHandler {
  readonly incomingLinks: IncomingLinks;
  readonly maintenanceInterceptor: MaintenanceInterceptor;
  private readonly navigationRouter: TavrinNavigationRouter;
  private held?: { appState: object; config: LinkingConfig };

  constructor(
    private readonly businessContext: NavigationHost,
    private readonly buildConfig: (businessContext: NavigationHost) => LinkingConfig,
  ) {
    const Router = businessContext.business === Business.TOLVA ? TolvaNavigationRouter : CommercialNavigationRouter;
    this.navigationRouter = new Router(businessContext);
    this.incomingLinks = new IncomingLinks(businessContext, this);
    this.maintenanceInterceptor = createMaintenanceInterceptor(businessContext, this);
  }

  /** Follows the app state, which decides the tree that is mounted and the flags that choose its screens. */
  get config(): LinkingConfig {
    const appState = this.businessContext.state.current;
    // The configuration has no screens while the signed-in app is still loading.
    if (this.held?.appState !== appState || Object.keys(this.held.config.screens).length === 0)
      this.held = { appState, config: this.buildConfig(this.businessContext) };
    return this.held.config;
  }

  get linkingOptions(): LinkingOptions<ParamListBase> {
    const { config, resolve } = this;
    const { getInitialURL, subscribe } = this.incomingLinks;
    // The container gets app URLs, which have lost their prefix already.
    return { prefixes: [''], config, getInitialURL, getStateFromPath: resolve, subscribe };
  }

  readonly resolve = (appUrl: string) => resolveAppUrl(appUrl, this.config);

  linkTo = ({ action, params, backToPrevious }: LinkRequest): void => {
    this.linkToAppUrl(action, backToPrevious ? { ...params, [BACK_TO_PREVIOUS_PARAM]: true } : params).catch(
      (error: unknown) => this.businessContext.logger.warn(`failed linkTo ${withoutQueryValues(action)}`, { error }),
    );
  };

  canLinkTo = (action: string): boolean => {
    const appUrl = this.toAppUrl(action);
    if (appUrl === undefined) return isAllowedLink(action);
    return !this.navigationRouter.lacks(appUrl) && this.leadsSomewhere(appUrl);
  };

  /** False when the destination could not be opened. */
  async linkToAppUrl(url: string, params: object = {}): Promise<boolean> {
    const appUrl = this.toAppUrl(url);
    const link = appUrl === undefined ? url : restrictLink(appUrl);
    const target = withQuery(link, params);
    // Before the line's own page for it opens outside the app.
    const maintenanceUrl = appUrl === undefined ? undefined : getMaintenanceUrl(this.businessContext, appUrl);
    const route = await this.handleNavigableUrl(maintenanceUrl ?? target);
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

  async handleNavigableUrl(url: string): Promise<string | false> {
    if (!isOutsideAddress(url)) return this.navigationRouter.getRoute(url);
    await openLink(url);
    return false;
  }

  /**
   * Maps a link of ours, whether the app's, the member web site's or a universal one. None for any other address, nor for
   * a page of our web site that only a browser can show.
   */
  toAppUrl(link: string): string | undefined {
    const path = extractAppPath(appLinkPrefixes, isOutsideAddress(link) ? link : link.replace(/^\/*/, '/'));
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
}
