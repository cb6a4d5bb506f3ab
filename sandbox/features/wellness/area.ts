/*
 * Decides which wellness flags a signed-in username gets. The rows of one table are built from two
 * shared groups of flags plus single ones. The flags function looks the username up there and puts
 * the engagement flag in front of what it finds.
 */
import { DashboardFeatures } from '@sdks/dashboard/contract';
import { EngagementFeatures as Area } from '@sdks/engagement/contract';
import { MyHealthDashboardFeatures as Flag } from '@sdks/myhealthdashboard/contract';

import type { SandboxFeature } from '../../backend/feature';

/** With these it is the health dashboard's screens that a member sees. */
const HEALTH_DASHBOARD = [Flag.MIGRATION_ACTION_PLANS, Flag.MIGRATION_MY_HEALTH_DASHBOARD_LANDING];

const PROGRAMS = [DashboardFeatures.HEALTH_WELLNESS, Area.PROGRAMS_NURSE_HELP_LINE];

/** Who has My Health, and the other flags that they have there: one line for a member. */
const members: Record<string, string[]> = {
  'felix.duarte': [...HEALTH_DASHBOARD, Flag.HAS_VIRGINIA_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER],
  'frank.dillard': [...PROGRAMS, Area.PROGRAMS_V2, Area.BADGES, Area.DEVICE_SOURCE],
  'grace.whitlock': [...PROGRAMS, Area.BADGES, Area.DEVICE_SOURCE],
  'june.abara': [
    ...PROGRAMS,
    Area.LARK,
    Area.PROGRAMS_V2,
    Area.STUDENT_TELEHEALTH,
    DashboardFeatures.DASHBOARD_PROGRAMS,
  ],
  'maria.alvarez': [...HEALTH_DASHBOARD, Flag.REWARDS],
  'nia.carver': [],
  'ruth.okafor': [
    ...PROGRAMS,
    Area.BADGES,
    Area.DENTAL_HEALTH_ASSESSMENT_BADGES,
    Area.DEVICE_SOURCE,
    Area.NUTRITION_TRACKER,
    Area.WBC,
    Flag.SHOW_QUELLAN,
  ],
  'tanya.brooks': [
    ...PROGRAMS,
    Area.BADGES,
    Area.DEVICE_SOURCE,
    Area.NUTRITION_TRACKER,
    Area.NUTRITION_TRACKER_V2,
    Area.PROGRAMS_TRANSPORTATION_SERVICES_BENEFIT,
  ],
  'walter.brandt': [
    ...PROGRAMS,
    Area.WBCLARK,
    Area.PROGRAMS_V2,
    Area.PROGRAMS_EMOTIONAL_WELLBEING_RESOURCES,
    Area.BADGES,
    Area.DEVICE_SOURCE,
    Area.SHOW_STEPS_DATA_WARNING,
    Flag.CARE_COMPASS_MEDICARE_HRA,
  ],
};

export const wellnessArea: SandboxFeature = {
  flags: ({ username }) => {
    // The table's type promises an array for any string, but a name without a row gives undefined,
    // which the next line has to handle.
    const flags = members[username];
    // An empty row still counts as having the area: it gives just the ENGAGEMENT flag, while a
    // name without a row gets no flags. An empty array is truthy, so a test of its length would
    // merge the two cases.
    return flags ? [DashboardFeatures.ENGAGEMENT, ...flags] : [];
  },
};
