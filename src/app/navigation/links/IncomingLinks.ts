import { withTimeout } from '@core/errors';
import { AppUrl, isOfEnumType } from '@core/models';
import { showAlert } from '@platform/alert';
import { appLinkPrefixes, links } from '@platform/links';

import { clearInitialUrl, getInitialUrl, mayHaveInitialUrl } from '../../initialUrl';
import { isNavigableNotification, NotificationEvent, pushNotificationsService } from '../../push';
import { forgetUnopenedScreens } from '../forgetUnopenedScreens';
import type { NavigationHost } from '../NavigationHost';
import { navigationRef } from '../navigationRef';
import type { TavrinNavigationHandler } from '../TavrinNavigationHandler';
import { extractAppPath, parseUrl, withoutQueryValues } from './appPath';
import { SIGN_IN_PAGES } from './linkTables';
import { restrictLink } from './restrictLink';
import { getWebLinkFromShortSmDeepLink, isShortSmDeepLink, shortSmService } from './shortLinks';

// The first screen waits for this lookup.
const SHORT_LINK_TIME_LIMIT = 10_000;

const isAppUrl = isOfEnumType(AppUrl);

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** Takes links and tapped notifications from outside the app to their screens, or keeps the last until one can show it. */
export class IncomingLinks {
  /** The link that the mounted tree was started with, and that tree's way of opening a later one. */
  private startUrl?: string;
  private onUrl?: (url: string) => Promise<void>;

  constructor(
    private readonly businessContext: NavigationHost,
    private readonly destinations: Pick<TavrinNavigationHandler, 'handleNavigableUrl' | 'resolve' | 'toAppUrl'>,
  ) {}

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
    const path = extractAppPath(appLinkPrefixes, url);
    if (path === undefined) return false;
    const link = (isShortSmDeepLink(path) && (await this.lookUpShortLink(path))) || url;
    const appUrl = this.destinations.toAppUrl(link);
    if (appUrl !== undefined) return this.destinations.handleNavigableUrl(restrictLink(appUrl));
    // A short link must not lead to another site.
    return extractAppPath(appLinkPrefixes, link) === undefined ? false : this.destinations.handleNavigableUrl(link);
  }

  /** Undefined when the link could not be processed. */
  private async process(url: string): Promise<string | false | undefined> {
    const { getAppContent, logger, state } = this.businessContext;
    try {
      const appUrl = await this.processDeepLink(url);
      const pathname = appUrl ? parseUrl(appUrl).pathname.toLowerCase() : '';
      if (appUrl && isAppUrl(pathname) && state.current.loggedIn && !this.destinations.resolve(appUrl)) {
        const { signInLink, unavailableLink } = getAppContent();
        const { body, title } = SIGN_IN_PAGES.includes(pathname) ? signInLink : unavailableLink;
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
    const isSpent =
      this.businessContext.state.current.loggedIn || appUrl === false || (appUrl && this.destinations.resolve(appUrl));
    // A newer link may have taken this one's place meanwhile.
    if (isSpent && (await getInitialUrl()) === url) clearInitialUrl();
  }

  private lookUpShortLink(path: string): Promise<string | undefined> {
    return withTimeout({ name: 'short link', timeout: SHORT_LINK_TIME_LIMIT }, () =>
      getWebLinkFromShortSmDeepLink(path, shortSmService(this.businessContext.serviceProvider)),
    );
  }

  private logIncoming(message: string, url: string | undefined): void {
    this.businessContext.logger.info(message, { url: withoutQueryValues(url), navigation: true, remote: true });
  }
}
