import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum IncentivesFeatures {
  CHALLENGES_COMINGSOON = 'CHALLENGES_COMINGSOON',
  CHALLENGES_MULTICONTRACT = 'CHALLENGES_MULTICONTRACT',
  INCENTIVES = 'INCENTIVES',
  INCENTIVE_AUDIT_EVENT = 'INCENTIVE_AUDIT_EVENT',
  SMARTREWARDS_COMINGSOON = 'SMARTREWARDS_COMINGSOON',
  SMARTREWARDS_MULTICONTRACT = 'SMARTREWARDS_MULTICONTRACT',
  SMART_REWARDS = 'SMARTREWARDS',
  STOREFRONT_COMINGSOON = 'STOREFRONT_COMINGSOON',
  STOREFRONT_MULTICONTRACT = 'STOREFRONT_MULTICONTRACT',
}

/** The rewards areas. */
export enum IncentivesScreen {
  CHALLENGES = 'CHALLENGES',
  MY_REWARDS = 'MY_REWARDS',
  REEDEM_REWARDS = 'REEDEM_REWARDS',
}

export enum Screen {
  INCENTIVES = 'INCENTIVES',
  LANDING = 'IncentivesLanding',
}

/** From an incoming link both are text. */
interface IncentivesParams {
  loadActiveChallenges?: boolean | string;
  /** An `IncentivesScreen`. */
  path?: string;
}

export type IncentivesParamList = {
  [Screen.LANDING]: IncentivesParams | undefined;
  [Screen.INCENTIVES]: IncentivesParams & { groupId: string };
};

export const incentivesNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: { [Screen.LANDING]: AppUrl.INCENTIVES_LANDING },
};
