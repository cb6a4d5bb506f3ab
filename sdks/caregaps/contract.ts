import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum CareGapFeatures {
  CARE_GAP = 'CAREGAP',
  ENGAGEMENT = 'ENGAGEMENT',
}

export enum Screen {
  LANDING = 'CareGapLanding',
  TABPAGE = 'CAREGAPTABS',
}

export type CareGapParamList = Record<Screen, undefined>;

export const careGapNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: { [Screen.LANDING]: AppUrl.CARE_GAP },
};
