import { DashboardFeatures } from '@sdks/dashboard/contract';
import { MyHealthDashboardFeatures as Flag } from '@sdks/myhealthdashboard/contract';

import type { SandboxFeature } from '../../backend/feature';

/** With these it is the health dashboard's screens that a member sees. */
const HEALTH_DASHBOARD = [Flag.MIGRATION_ACTION_PLANS, Flag.MIGRATION_MY_HEALTH_DASHBOARD_LANDING];

/** Who has My Health, and the other flags that they have there: one line for a member. */
const members: Record<string, string[]> = {
  'felix.duarte': HEALTH_DASHBOARD,
  'grace.whitlock': [],
  'maria.alvarez': HEALTH_DASHBOARD,
  'ruth.okafor': [],
  'tanya.brooks': [],
  'walter.brandt': [],
};

export const wellnessArea: SandboxFeature = {
  flags: ({ username }) => {
    const flags = members[username];
    return flags ? [DashboardFeatures.ENGAGEMENT, ...flags] : [];
  },
};
