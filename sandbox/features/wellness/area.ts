import { DashboardFeatures } from '@sdks/dashboard/contract';

import type { SandboxFeature } from '../../backend/feature';

/**
 * Who has My Health, and the other flags that they have there: one line for a member. With `MIGRATION_…` flags of
 * `MyHealthDashboardFeatures` it is the health dashboard's screens that they see.
 */
const members: Record<string, string[]> = {
  'grace.whitlock': [],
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
