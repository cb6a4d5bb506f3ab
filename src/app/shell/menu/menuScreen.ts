import { AppUrl } from '@core/models';

import type { FeatureScreen } from '../../features/types';
import { ScreenNames } from '../../navigation/ScreenNames';
import { MoreHotMenu } from './MoreHotMenu';

export const menuScreen: FeatureScreen = {
  name: ScreenNames.MENU_TAB,
  // One address opens the menu, before login and after.
  navConfig: AppUrl.COLD_MENU,
  getComponent: () => MoreHotMenu,
};
