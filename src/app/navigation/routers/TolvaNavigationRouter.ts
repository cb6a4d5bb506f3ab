import { openLink } from '@core/device';
import { AppUrl } from '@core/models';
import { consoleLog } from '@core/utils';
import { ColdStateFeatures } from '@sdks/coldstate/contract';

import { isOutsideAddress, parseUrl, withQuery } from '../links/appPath';
import { type RouteOverrideResult, TavrinNavigationRouter } from './TavrinNavigationRouter';

// This line takes no claims through the app and has no screen for a plan, but links there reach its members too.
const LACKING = new Set<string | undefined>([
  AppUrl.BENEFITS_PLAN_SUMMARY,
  AppUrl.SUBMIT_CLAIMS,
  AppUrl.SUBMITTED_CLAIMS,
]);

export class TolvaNavigationRouter extends TavrinNavigationRouter {
  override lacks(appUrl: string): boolean {
    return LACKING.has(parseUrl(appUrl).pathname);
  }

  override async getRouteOverride(appUrl: string): Promise<RouteOverrideResult> {
    const override = await super.getRouteOverride(appUrl);
    if (!override || !isOutsideAddress(override)) return override;
    openLink(override).catch(consoleLog.warn);
    return false;
  }

  override getReplacement(appUrl: string): string | undefined {
    // An old path may lead to one that this line replaces.
    const current = super.getReplacement(appUrl);
    return this.getOwnReplacement(current ?? appUrl) || current;
  }

  private getOwnReplacement(appUrl: string): string | false | undefined {
    const { pathname, query } = parseUrl(appUrl);
    const { enabledFeatures } = this.businessContext;
    const { about, care } = this.businessContext.getAppConfig().externalUrls;

    switch (pathname) {
      case AppUrl.ABOUT_NONDISCRIMINATION:
        return enabledFeatures.has(ColdStateFeatures.NONDISCRIMINATION_EXTERNAL) && about?.nondiscrimination;
      case AppUrl.ABOUT_PRIVACY:
        return enabledFeatures.has(ColdStateFeatures.PRIVACY_POLICY_EXTERNAL) && about?.privacy;
      case AppUrl.CARE_TEAM:
        return withQuery(AppUrl.CARE_TEAM_SDK, query);
      case AppUrl.FIND_CARE_SEARCH:
        return withQuery(AppUrl.FIND_CARE_EXTERNAL, query);
      case AppUrl.SUBMIT_CLAIMS:
      case AppUrl.SUBMITTED_CLAIMS:
        return AppUrl.CLAIMS_LANDING;
      case AppUrl.VIRTUAL_VISIT:
        return care?.virtualVisit;
      default:
        return undefined;
    }
  }
}
