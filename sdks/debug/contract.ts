/*
 * Defines the log entry, the debug screens with their parameters, and the link into the menu. Only
 * the landing screen has an app address.
 */
import type { LogLevel, NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

/** An entry of the log that the app keeps in memory. */
export interface LogEntry {
  level: LogLevel;
  message: unknown;
  optionalParams: unknown[];
  timestamp: number;
}

export enum Screen {
  ANALYTICS_LOG = 'ANALYTICS_LOG',
  APP_LOG = 'APP_LOG',
  DEBUG = 'DEBUG_LANDING',
  REQUEST_LOG = 'REQUEST_LOG',
  REQUEST_LOG_DETAILS = 'REQUEST_LOG_DETAILS',
  WELLNESS_DEMO = 'WELLNESS_DEMO',
}

export type DebugParamList = {
  [Screen.ANALYTICS_LOG]: undefined;
  [Screen.APP_LOG]: undefined;
  [Screen.DEBUG]: undefined;
  [Screen.REQUEST_LOG]: undefined;
  /**
   * The whole entry travels as the parameter, so the detail screen need not find it in the log
   * again.
   */
  [Screen.REQUEST_LOG_DETAILS]: { logInfo: LogEntry };
  [Screen.WELLNESS_DEMO]: undefined;
};

export const debugNavConfig: NavConfig = { initialRouteName: Screen.DEBUG, screens: { [Screen.DEBUG]: AppUrl.DEBUG } };
