import { consoleLog } from '@core/utils';

import { lowerPathname, parseUrl, withoutQueryValues } from '../links/appPath';
import type { NavigationHost } from '../NavigationHost';
import { routeOverrides } from './routeOverrides';

/** Nothing to change, an app URL to open instead, or `false` when the link was handled and nothing is to open. */
export type RouteOverrideResult = string | false | undefined;

/** Lets a line of business replace an app URL before it is opened. */
export class TavrinNavigationRouter {
  constructor(protected readonly businessContext: NavigationHost) {}

  async getRoute(appUrl: string): Promise<string | false> {
    const override = await this.getRouteOverride(appUrl);
    if (override === undefined) return appUrl;
    const logged = JSON.stringify(override && withoutQueryValues(override));
    consoleLog.info(`using overriden route: ${logged} for navigationUrl ${withoutQueryValues(appUrl)}`);
    return override && lowerPathname(override);
  }

  async getRouteOverride(appUrl: string): Promise<RouteOverrideResult> {
    return this.getReplacement(appUrl);
  }

  /** What the line doesn't have is offered nowhere, though a link to it still opens something. */
  lacks(_appUrl: string): boolean {
    return false;
  }

  /** The app URL or outside page that stands for this one, if any. Opens nothing. */
  getReplacement(appUrl: string): string | undefined {
    const parsedUrl = parseUrl(appUrl);
    if (!parsedUrl.pathname) return appUrl;
    const override = routeOverrides.get(parsedUrl.pathname.toLowerCase());
    return override?.({ appUrl, parsedUrl, businessContext: this.businessContext });
  }
}
