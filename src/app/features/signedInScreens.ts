import { maintenanceScreen } from '../navigation/maintenance/maintenanceScreen';
import { menuScreen } from '../shell/menu/menuScreen';
import type { FeatureScreen } from './types';

/** What a signed-in member can open, in any order. */
export const signedInScreens: FeatureScreen[] = [
  // One line for each feature.
  maintenanceScreen,
  menuScreen,
];
