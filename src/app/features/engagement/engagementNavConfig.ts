import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';
import { engagementScreens, EngagementRoutes } from '@sdks/engagement';
import { myHealthDashboardNavConfig } from '@sdks/myhealthdashboard/contract';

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

/** Headers show these, so they come from the app alone: a link could say anything in its name. */
const parse = { categoryName: () => undefined, title: () => undefined };

const pathOf = (entry: NavConfig | string) => (typeof entry === 'string' ? entry : entry.path);

/**
 * The paths of this area's screens and of the health dashboard's. Two screens can share one: the member's flags say which
 * of them has it.
 */
export function getEngagementNavConfig(enabledFeatures: ReadonlySet<string>): NavConfig {
  const own = Object.keys(engagementScreens)
    .filter((route) => !Object.hasOwn(programPaths, route) && !getMovedScreen(route, enabledFeatures))
    .map((route): [string, string] => [route, ownPaths[route] ?? `/${route}`]);
  const taken = new Set([
    ...own.map(([, path]) => path),
    // The Programs tab has these.
    ...(hasPrograms(enabledFeatures) ? Object.values(programPaths) : []),
  ]);
  const dashboard = Object.entries(myHealthDashboardNavConfig.screens ?? {}).filter(
    ([, entry]) => !taken.has(pathOf(entry) ?? ''),
  );
  const hasDashboard = taken.has(AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD);
  return {
    initialRouteName: hasDashboard ? EngagementRoutes.DASHBOARD : myHealthDashboardNavConfig.initialRouteName,
    screens: Object.fromEntries([...own.map(([route, path]) => [route, { parse, path }]), ...dashboard]),
  };
}
