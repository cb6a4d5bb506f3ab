/*
 * Defines the health pass feature flags, screen names and navigation entry.
 */
import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

/**
 * Flag checks use the string values, which can differ from the member names: HEALTHPASS stands for
 * HEALTHPASS_V2.
 */
export enum HealthPassFeatures {
  HEALTHPASS = 'HEALTHPASS_V2',
  HEALTHPASS_APPLEWALLET = 'HEALTHPASS_APPLEWALLET',
  HEALTHPASS_DEPENDENTS = 'HEALTHPASS_DEPENDENTS',
  HEALTHPASS_SELF_REPORT = 'HEALTHPASS_SELFREPORT',
  MY_HEALTH_RECORDS = 'MY_HEALTH_RECORDS',
  SHOW_APPLE_WALLET_BANNERS = 'SHOW_APPLE_WALLET_BANNERS',
}

export enum Screen {
  EDIT_HEALTH_PASS = 'EDIT_HEALTH_PASS',
  LANDING_SCREEN = 'LANDING_SCREEN',
}

/**
 * Neither screen takes route parameters.
 */
export type HealthPassParamList = Record<Screen, undefined>;

/**
 * Only the landing screen is mapped to a URL here.
 */
export const healthPassNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING_SCREEN,
  screens: { [Screen.LANDING_SCREEN]: AppUrl.HEALTHPASS },
};
