/*
 * Maps the names given to useViewModel to functions that return the class, not an instance.
 */
import { CarePlanDashboardViewModel } from './viewModels/CarePlanDashboardViewModel';
import { CarePlanDetailsViewModel } from './viewModels/CarePlanDetailsViewModel';

export const carePlanViewModels = {
  carePlanDashboard: () => CarePlanDashboardViewModel,
  carePlanDetailsViewModel: () => CarePlanDetailsViewModel,
};
