import type { NavConfig } from '@core/host';

export type { ProfileService } from './services/ProfileService';
export { GET_COMMUNICATION_PREFERENCES, GET_EMAIL, GET_VIEWABLE_MEMBERS } from './services/endpoints';
export { type AdditionalInsurance, type CommunicationPreferences, OhiCaseStatus } from './services/types';
export type { ViewableMembersResponse } from './services/wire';

export enum ProfileFeatures {
  COB_ON_FILE = 'COB_ON_FILE',
  ENHANCED_MOBILE_VIEW_PROFILE = 'ENHANCED_MOBILE_VIEW_PROFILE',
  PROFILE = 'PROFILE',
}

export enum Screen {
  LANDING = 'PROFILE_LANDING',
}

export type ProfileParamList = { [Screen.LANDING]: undefined };

/** The profile pages themselves are web pages of the in-app browser, so no link leads into this stack. */
export const profileNavConfig: NavConfig = { initialRouteName: Screen.LANDING, screens: {} };
