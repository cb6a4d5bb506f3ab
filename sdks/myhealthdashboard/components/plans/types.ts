import type { MyHealthDashboardContent } from '../../content';

/** The texts of one plan. */
export type ActionPlanContent = NonNullable<MyHealthDashboardContent['actionPlans'][string]>;
