/*
 * Offers both care plan view model classes by name, each through a function returning it.
 */
import { CarePlanDashboardViewModel } from './CarePlanDashboardViewModel';
import { CarePlanDetailsViewModel } from './CarePlanDetailsViewModel';

export const carePlanViewModels = {
  carePlanDashboard: () => CarePlanDashboardViewModel,
  carePlanDetailsViewModel: () => CarePlanDetailsViewModel,
};
