import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';
import { engagementScreens, EngagementRoutes } from '@sdks/engagement';
import { myHealthDashboardNavConfig, Screen } from '@sdks/myhealthdashboard/contract';

import { hasPrograms, programsNavConfig } from './programsNavConfig';
import { getMovedScreen } from './routeMoves';

const programPaths = programsNavConfig.screens;

const ownPaths: Partial<Record<string, string>> = {
  [EngagementRoutes.ACTION_PLAN_SETUP]: AppUrl.ACTION_PLAN_SETUP,
  [EngagementRoutes.CPCC_SCHEDULE]: AppUrl.PHARMACY_CPCC_SCHEDULE_APPOINTMENT,
  [EngagementRoutes.DASHBOARD]: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
  [EngagementRoutes.HEALTH_NEWS]: AppUrl.HEALTH_DASHBOARD_NEWSFEED,
  [EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW]: AppUrl.QUESTIONNAIRE_WELCOME_VIEW,
};

const pathOfRoute = (route: string) => ownPaths[route] ?? `/${route}`;

const parse = {
  // Headers show these, so they come from the app alone: a link could say anything in its name.
  categoryName: () => undefined,
  title: () => undefined,
  // A link has only texts.
  healthwise: (value: string) => value === 'true',
};

const pathOf = (entry: NavConfig | string | undefined) => (typeof entry === 'string' ? entry : entry?.path);

/**
 * The paths of this area's screens and of the health dashboard's. The member's flags say which of the two shows a route;
 * its path leads there either way.
 */
export function getEngagementNavConfig(enabledFeatures: ReadonlySet<string>): NavConfig {
  const routes = Object.keys(engagementScreens).filter((route) => !Object.hasOwn(programPaths, route));
  const own = routes.filter((route) => !getMovedScreen(route, enabledFeatures));
  const taken = new Set([
    ...own.map(pathOfRoute),
    // The Programs tab has these.
    ...(hasPrograms(enabledFeatures) ? Object.values(programPaths) : []),
  ]);

  const dashboard = Object.values(Screen).flatMap((screen) => {
    const moved = routes.filter((route) => getMovedScreen(route, enabledFeatures) === screen).map(pathOfRoute);
    const known = pathOf(myHealthDashboardNavConfig.screens?.[screen]);
    const [path, ...alias] = new Set([...(known ? [known] : []), ...moved].filter((each) => !taken.has(each)));
    return path ? [[screen, { alias, parse, path }] as const] : [];
  });
  const hasDashboard = taken.has(AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD);
  return {
    initialRouteName: hasDashboard ? EngagementRoutes.DASHBOARD : myHealthDashboardNavConfig.initialRouteName,
    screens: Object.fromEntries([...own.map((route) => [route, { parse, path: pathOfRoute(route) }]), ...dashboard]),
  };
}
