/*
 * Maps the two program screens to the app URLs that lead to them, with the list as the initial
 * route, and decides from the enabled features whether the member has programs.
 */
import { rules } from '@context/shared/menu';
import { checkAccess } from '@core/features';
import { AppUrl } from '@core/models';
import { EngagementRoutes } from '@sdks/engagement/contract';

export const programsNavConfig = {
  initialRouteName: EngagementRoutes.PROGRAMS_DASHBOARD,
  screens: {
    [EngagementRoutes.PROGRAMS_DASHBOARD]: AppUrl.ENGAGEMENT_PROGRAMS_LANDING,
    [EngagementRoutes.PROGRAM_DETAIL]: AppUrl.PROGRAMS_DETAILS,
  },
};

/** Without the tab, the health dashboard shows a program's details. */
export const hasPrograms = (enabledFeatures: ReadonlySet<string>): boolean =>
  checkAccess(rules.programs, [...enabledFeatures]);
