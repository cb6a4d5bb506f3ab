/*
 * Names a smaller set of benefits screens with their parameters and addresses. The values of
 * Screen serve as route names and as the keys of both the parameter list and the navigation
 * config, so a renamed value changes all of them.
 */
import type { NavConfig } from '@core/host';
import { AppUrl, type Benefits } from '@core/models';

export enum Screen {
  BENEFITS_LANDING = 'LANDING',
  BENEFITS_PROGRAMS = 'BENEFITS_PROGRAMS',
  BENEFIT_SUMMARY = 'BENEFIT_SUMMARY',
  PRIOR_AUTHORIZATION = 'PRIOR_AUTHORIZATION',
  SUPPLEMENTAL_BENEFITS = 'SUPPLEMENTAL_BENEFITS',
  SUPPLEMENTAL_HEALTH_BENEFITS = 'SUPPLEMENTAL_HEALTH_BENEFITS',
}

export interface CoverageParams {
  coverageCode: Benefits.CoverageTypeCode;
  coverageKey: string;
  /** The member to select when the screen opens. */
  mbrUid?: string;
}

/**
 * Screens about one coverage need its code and key, while undefined marks those that open without
 * parameters.
 */
export type BenefitsParamList = {
  [Screen.BENEFITS_LANDING]: undefined;
  [Screen.BENEFITS_PROGRAMS]: undefined;
  [Screen.BENEFIT_SUMMARY]: CoverageParams;
  [Screen.PRIOR_AUTHORIZATION]: undefined;
  [Screen.SUPPLEMENTAL_BENEFITS]: CoverageParams;
  [Screen.SUPPLEMENTAL_HEALTH_BENEFITS]: CoverageParams;
};

/**
 * Supplemental screens and the programs screen have no address in this config.
 */
export const benefitsNavConfig: NavConfig = {
  initialRouteName: Screen.BENEFITS_LANDING,
  screens: {
    [Screen.BENEFITS_LANDING]: AppUrl.BENEFITS_LANDING,
    [Screen.BENEFIT_SUMMARY]: AppUrl.BENEFITS_PLAN_SUMMARY,
    [Screen.PRIOR_AUTHORIZATION]: AppUrl.BENEFITS_PRIOR_AUTHORIZATION,
  },
};
