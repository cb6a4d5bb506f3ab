import type { FeatureScreen } from '../features/types';
import { ScreenNames } from '../navigation/ScreenNames';
import { interventionNavConfig } from './interventionNavConfig';
import { InterventionNavigator } from './InterventionNavigator';

export const interventionScreen: FeatureScreen = {
  name: ScreenNames.INTERVENTION_NAV,
  navConfig: interventionNavConfig,
  getComponent: () => InterventionNavigator,
};
