import { isOfEnumType } from './isOfEnumType';

export enum Brand {
  QOV = 'QOV',
  QOVRT = 'QOVRT',
  QOV_ES = 'QOV_ES',
  ZIRU = 'ZIRU',
  ZEK = 'ZEK',
  ZUN = 'ZUN',
  TRWLOX = 'TRWLOX',
  TRWLPE = 'TRWLPE',
  TRWLMU = 'TRWLMU',
  VOSKAN = 'VOSKAN',
  VOSKET = 'VOSKET',
  XEV = 'XEV',
  XEVRT = 'XEVRT',
  XOLMIR = 'XOLMIR',
  NAPV = 'NAPV',
  NAPQ = 'NAPQ',
  NAPY = 'NAPY',
  ARVELLA = 'ARVELLA',
  PLM = 'PLM',
  DOVREL = 'DOVREL',
  DOVKEN = 'DOVKEN',
  MLV = 'MLV',
}

export const isBrand = isOfEnumType(Brand);

/** The line of business: commercial plans, or the government-sponsored Medicaid and Medicare line. */
export enum Business {
  COMMERCIAL = 'COMMERCIAL',
  TOLVA = 'TOLVA',
}

export enum Environment {
  CI1 = 'CI1',
  DEMO = 'DEMO',
  DEMOUAT = 'DEMOUAT',
  DEV = 'DEV',
  DR = 'DR',
  LOCAL = 'LOCAL',
  MO = 'MO',
  OFFPROD = 'OFFPROD',
  OFFPROD2 = 'OFFPROD2',
  OFFPROD3 = 'OFFPROD3',
  OFFUAT1 = 'OFFUAT1',
  PERF1 = 'PERF1',
  PROD = 'PROD',
  SEC = 'SEC',
  SIT = 'SIT',
  SIT2 = 'SIT2',
  UAT = 'UAT',
}

export const isEnvironment = isOfEnumType(Environment);

/** Groups of feature flags that are loaded on demand. */
export enum FeatureSet {
  CLAIMS_SUBMISSION = 'CLAIMS_SUBMISSION',
  CLINICAL = 'CLINICAL',
  REINSTATE_PLAN = 'REINSTATEPLAN',
}
