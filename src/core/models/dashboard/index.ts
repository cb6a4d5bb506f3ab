export * as ActionItem from './actionItem';
export * as Notifications from './notifications';

/** The sections of the home dashboard. */
export enum DashboardItem {
  ACTIVE_CHALLENGES = 'ACTIVE_CHALLENGES',
  BENEFITS = 'BENEFITS',
  CARE = 'CARE',
  INCENTIVES = 'INCENTIVES',
  MY_HEALTH_DASHBOARD = 'MY_HEALTH_DASHBOARD',
  PHARMACY = 'PHARMACY',
  PROGRAMS = 'PROGRAMS',
  RECOMMENDED_ACTIONS = 'RECOMMENDED_ACTIONS',
}
