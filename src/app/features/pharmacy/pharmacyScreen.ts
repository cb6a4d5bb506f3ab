/*
 * Registers the pharmacy tab, whose nav config is a single URL and not a map of screens.
 */
import { AppUrl } from '@core/models';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { PharmacyWrapper } from './PharmacyWrapper';

export const pharmacyScreen: FeatureScreen = {
  name: ScreenNames.PHARMACY_TAB,
  navConfig: AppUrl.PHARMACY_LANDING,
  getComponent: () => PharmacyWrapper,
};
