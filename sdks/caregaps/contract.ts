import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum CareGapFeatures {
  CARE_GAP = 'CAREGAP',
  ENGAGEMENT = 'ENGAGEMENT',
}

/** What a member can answer to a suggestion: the ids and words that the rules engine knows. */
export enum CareGapFeedBackID {
  ACKNOWLEDGED_RESPONSE_ID = '131',
  ARCHIVED_RESPONSE_ID = '3',
  BOOKMARKED_RESPONSE_ID = '1',
}

export enum CareGapFeedBackDescription {
  DO_THIS_NOW = 'Do This Now',
  I_WILL_DO_THIS = 'I Will Do This',
  NO_THANKYOU = 'No Thank You',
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
