/*
 * Names the feature flags and the screens, types what each screen is opened with, and ties the
 * landing screen to an app URL.
 */
import type { NavConfig } from '@core/host';
import { AppUrl, type PrimaryCareProvider } from '@core/models';

import type { CareCoordinator } from './services/types';

export type { CareTeamService } from './services/CareTeamService';
export type { CareTeamMember, CareTeamRecord, HealthSystem, HealthSystemSearch } from './services/types';

export enum CareTeamFeatures {
  CARE_COORDINATOR = 'CARE_COORDINATOR',
  CARE_COORDINATOR_ADD_CHANGE_PCP = 'CARE_COORDINATOR_ADD_CHANGE_PCP',
  CARE_COORDINATOR_SEND_MESSAGE = 'CARE_COORDINATOR_SEND_MESSAGE',
  CARE_TEAM_SDK = 'CARE_TEAM_SDK',
  CHAT_CARE_COORDINATOR = 'CHAT_CARE_COORDINATOR',
}

export enum Screen {
  LANDING = 'CareTeamLanding',
  PROVIDER_DETAIL = 'CareTeamProviderDetail',
}

/**
 * The detail screen receives the whole person, under one of two keys. Its hook tells a doctor from
 * a coordinator by which key is present, so the two names must stay distinct.
 */
export type CareTeamParamList = {
  [Screen.LANDING]: undefined;
  [Screen.PROVIDER_DETAIL]: { careCoordinator: CareCoordinator } | { primaryCareProvider: PrimaryCareProvider };
};

export const careTeamNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: { [Screen.LANDING]: AppUrl.CARE_TEAM_SDK },
};
