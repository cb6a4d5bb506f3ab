import { inAppBrowserScreen } from '../browser/inAppBrowserScreen';
import { interventionScreen } from '../interventions/interventionScreen';
import { maintenanceScreen } from '../navigation/maintenance/maintenanceScreen';
import { menuScreen } from '../shell/menu/menuScreen';
import { aboutScreen } from './about/aboutScreen';
import { benefitsScreen } from './benefits/benefitsScreen';
import { claimsScreen } from './claims/claimsScreen';
import { debugScreens } from './debug/debugScreens';
import { documentsScreen } from './documents/documentsScreen';
import { pharmacyScreen } from './pharmacy/pharmacyScreen';
import { settingsScreens } from './profile/settingsScreens';
import type { FeatureScreen } from './types';

/** What a signed-in member can open, in any order. */
export const signedInScreens: FeatureScreen[] = [
  inAppBrowserScreen,
  interventionScreen,
  // One line for each feature.
  ...debugScreens,
  ...settingsScreens,
  pharmacyScreen,
  documentsScreen,
  aboutScreen,
  claimsScreen,
  benefitsScreen,
  maintenanceScreen,
  menuScreen,
];
