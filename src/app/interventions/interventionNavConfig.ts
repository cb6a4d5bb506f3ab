import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum Screen {
  INTERVENTION_LANDING = 'INTERVENTION_LANDING',
}

export const interventionNavConfig: NavConfig = {
  initialRouteName: Screen.INTERVENTION_LANDING,
  screens: { [Screen.INTERVENTION_LANDING]: AppUrl.INTERVENTION_LANDING },
};
