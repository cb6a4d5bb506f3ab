import type { NavConfig } from '@core/host';
import { AppUrl, type PreventiveCareGuide } from '@core/models';

export enum PreventiveCareGuideFeatures {
  FIND_A_PHARMACY = 'FIND_A_PHARMACY',
  MY_HEALTH_NEWS = 'MY_HEALTH_NEWS',
  PHARMACY = 'PHARMACY',
  PREVENTIVE_CARE_GUIDE = 'PREVENTIVE_CARE_GUIDE_V2',
}

export enum Screen {
  DETAILS = 'PreventiveCareGuideDetails',
  LANDING = 'PreventiveCareGuideLanding',
}

export type PreventiveCareGuideParamList = {
  [Screen.LANDING]: undefined;
  [Screen.DETAILS]: { code: PreventiveCareGuide.ServiceCode };
};

export const preventiveCareGuideNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: { [Screen.LANDING]: AppUrl.PREVENTIVE_CARE_GUIDE },
};
