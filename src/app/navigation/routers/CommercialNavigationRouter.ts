import { getMaintenanceUrl } from '../maintenance/checkMaintenanceMode';
import { type RouteOverrideResult, TavrinNavigationRouter } from './TavrinNavigationRouter';

export class CommercialNavigationRouter extends TavrinNavigationRouter {
  override async getRouteOverride(appUrl: string): Promise<RouteOverrideResult> {
    const override = await super.getRouteOverride(appUrl);
    return getMaintenanceUrl(this.businessContext, override || appUrl) ?? override;
  }
}
