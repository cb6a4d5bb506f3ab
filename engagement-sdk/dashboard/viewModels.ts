/*
 * Names the dashboard's view models for the merged table, each behind a function that returns its
 * class.
 */
import { DashboardViewModel } from './DashboardViewModel';
import { ManageMyHealthHeaderViewModel } from './ManageMyHealthHeaderViewModel';

export const dashboardViewModels = {
  dashboard: () => DashboardViewModel,
  manageMyHealthHeader: () => ManageMyHealthHeaderViewModel,
};
