import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum Screen {
  INTERVENTION_LANDING = 'INTERVENTION_LANDING',
}

/** A link without an id opens the member's current intervention. */
export type InterventionParamList = { [Screen.INTERVENTION_LANDING]: { interventionId?: string } | undefined };

export const interventionNavConfig: NavConfig = {
  initialRouteName: Screen.INTERVENTION_LANDING,
  screens: { [Screen.INTERVENTION_LANDING]: AppUrl.INTERVENTION_LANDING },
};
