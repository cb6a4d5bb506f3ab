/*
 * Lists the environments of the commercial and Tolva lines, in the form that forEnvironments takes
 * to build one record for each.
 */
import { Environment } from '@core/models';

export const COMMERCIAL_ENVIRONMENTS = [
  Environment.CI1,
  Environment.DEMO,
  Environment.DEMOUAT,
  Environment.DEV,
  Environment.DR,
  Environment.LOCAL,
  Environment.OFFPROD,
  Environment.OFFPROD2,
  Environment.OFFPROD3,
  Environment.OFFUAT1,
  Environment.PERF1,
  Environment.PROD,
  Environment.SEC,
  Environment.SIT,
  Environment.SIT2,
  Environment.UAT,
] as const;

/**
 * MO is in this list only, while CI1, DEMO, DEMOUAT, SEC and SIT2 are only in the commercial one.
 */
export const TOLVA_ENVIRONMENTS = [
  Environment.DEV,
  Environment.DR,
  Environment.LOCAL,
  Environment.MO,
  Environment.OFFPROD,
  Environment.OFFPROD2,
  Environment.OFFPROD3,
  Environment.OFFUAT1,
  Environment.PERF1,
  Environment.PROD,
  Environment.SIT,
  Environment.UAT,
] as const;
