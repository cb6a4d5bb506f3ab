/*
 * Maps the names of action plan pictures to bundled image files. The files are imported statically
 * because the React Native bundler must find each asset at build time, so a path can't be put
 * together from a name.
 */
import type { ImageSourcePropType } from 'react-native';

import eatHealthy from './eatHealthy.png';
import getActive from './getActive.png';
import increaseEnergy from './increaseEnergy.png';
import linkDevice from './linkDevice.png';
import loseWeight from './loseWeight.png';
import reduceStress from './reduceStress.png';
import sleepWell from './sleepWell.png';

/**
 * Each value equals a key of the table below, so a member can be passed straight to the lookup.
 */
export enum myHealthDashboardImage {
  ACTION_PLAN_EAT_HEALTHY = 'ACTION_PLAN_EAT_HEALTHY',
  ACTION_PLAN_GET_ACTIVE = 'ACTION_PLAN_GET_ACTIVE',
  ACTION_PLAN_INCREASE_ENERGY = 'ACTION_PLAN_INCREASE_ENERGY',
  ACTION_PLAN_LINK_DEVICE = 'ACTION_PLAN_LINK_DEVICE',
  ACTION_PLAN_LOSE_WEIGHT = 'ACTION_PLAN_LOSE_WEIGHT',
  ACTION_PLAN_REDUCE_STRESS = 'ACTION_PLAN_REDUCE_STRESS',
  ACTION_PLAN_SLEEP_WELL = 'ACTION_PLAN_SLEEP_WELL',
}

/**
 * Two types work here: satisfies demands a picture for each enum member, while the annotation lets
 * any string be looked up and makes the result possibly undefined.
 */
const sources: Partial<Record<string, ImageSourcePropType>> = {
  ACTION_PLAN_EAT_HEALTHY: eatHealthy,
  ACTION_PLAN_GET_ACTIVE: getActive,
  ACTION_PLAN_INCREASE_ENERGY: increaseEnergy,
  ACTION_PLAN_LINK_DEVICE: linkDevice,
  ACTION_PLAN_LOSE_WEIGHT: loseWeight,
  ACTION_PLAN_REDUCE_STRESS: reduceStress,
  ACTION_PLAN_SLEEP_WELL: sleepWell,
} satisfies Record<myHealthDashboardImage, ImageSourcePropType>;

/** The names come from content too, so one may be unknown. */
export type GetDashboardImage = (name: string) => ImageSourcePropType | undefined;

export const getMyHealthDashboardImageSource: GetDashboardImage = (name) => sources[name];
