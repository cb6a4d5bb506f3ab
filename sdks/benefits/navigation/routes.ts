/*
 * Defines the benefits screens, the parameters each one needs to open and the app addresses that
 * lead to some of them. Screen ties the three together: its values are the route names, and both
 * BenefitsParamList and benefitsNavConfig use them as keys.
 */
import type { NavConfig } from '@core/host';
import { AppUrl, type Benefits } from '@core/models';

import type { NlpDetailsQuery } from '../services/types';

export enum Screen {
  /**
   * The route name is 'LANDING', without the prefix in the member name, so code that compares
   * route names as text must use this value.
   */
  BENEFITS_LANDING = 'LANDING',
  BENEFITS_PROGRAMS = 'BENEFITS_PROGRAMS',
  BENEFIT_DETAILS = 'BENEFIT_DETAILS',
  BENEFIT_SEARCH_DETAILS = 'BENEFIT_SEARCH_DETAILS',
  BENEFIT_SUMMARY = 'BENEFIT_SUMMARY',
  ESSENTIAL_EXTRA_BENEFITS = 'ESSENTIAL_EXTRA_BENEFITS',
  FIND_COVERED_SERVICES = 'FIND_COVERED_SERVICES',
  NSS_BENEFIT_DETAILS = 'NSS_BENEFIT_DETAILS',
  PRIOR_AUTHORIZATION = 'PRIOR_AUTHORIZATION',
  RETIREE_BENEFIT_DETAILS = 'RETIREE_BENEFIT_DETAILS',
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
 * A new screen needs an entry here as well as in the enum. undefined marks a screen that opens
 * without parameters.
 */
export type BenefitsParamList = {
  [Screen.BENEFITS_LANDING]: undefined;
  [Screen.BENEFITS_PROGRAMS]: undefined;
  [Screen.BENEFIT_DETAILS]: CoverageParams & { benefitId: string };
  /**
   * Carries the search query and a network in place of CoverageParams.
   */
  [Screen.BENEFIT_SEARCH_DETAILS]: { networkCode: string; query: NlpDetailsQuery };
  [Screen.BENEFIT_SUMMARY]: CoverageParams;
  [Screen.ESSENTIAL_EXTRA_BENEFITS]: CoverageParams;
  [Screen.FIND_COVERED_SERVICES]: CoverageParams;
  [Screen.NSS_BENEFIT_DETAILS]: CoverageParams & { planType: Benefits.CoverageTypeCode; title: string };
  [Screen.PRIOR_AUTHORIZATION]: undefined;
  [Screen.RETIREE_BENEFIT_DETAILS]: CoverageParams & { categoryName: string; keyword?: string; serviceName: string };
  [Screen.SUPPLEMENTAL_BENEFITS]: CoverageParams;
  [Screen.SUPPLEMENTAL_HEALTH_BENEFITS]: CoverageParams;
};

/**
 * Only three screens have an address here, and the landing screen is the starting point.
 */
export const benefitsNavConfig: NavConfig = {
  initialRouteName: Screen.BENEFITS_LANDING,
  screens: {
    [Screen.BENEFITS_LANDING]: AppUrl.BENEFITS_LANDING,
    [Screen.BENEFIT_SUMMARY]: AppUrl.BENEFITS_PLAN_SUMMARY,
    [Screen.PRIOR_AUTHORIZATION]: AppUrl.BENEFITS_PRIOR_AUTHORIZATION,
  },
};
