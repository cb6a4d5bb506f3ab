import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export { RENEWALS_TAGS } from './tags';

export enum RenewalsFeatures {
  EXPIRATION_BANNER = 'RENEWALS_EXPIRATION_BANNER',
  RENEWALS = 'RENEWALS',
}

export enum Screen {
  RENEWALS_LANDING = 'RENEWALS_LANDING',
}

export type RenewalsParamList = Record<Screen, undefined>;

export const renewalsNavConfig: NavConfig = {
  initialRouteName: Screen.RENEWALS_LANDING,
  screens: { [Screen.RENEWALS_LANDING]: AppUrl.RENEWALS },
};

/** The key under which a state's content holds the blocks of the renewals page. */
export const RENEWALS_CONTENT_KEY = 'renewalsContent';
