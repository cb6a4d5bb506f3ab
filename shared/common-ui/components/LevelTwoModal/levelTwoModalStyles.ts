/*
 * Supplies the back button's look and two sets of drawer overrides. The modal uses levelOne at
 * level 0, where the empty set changes nothing, and levelTwo at every level above it, which
 * centers a smaller heading beside the back button.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ChevronLeftIcon } from '../../icons/drawings';
import { MIN_TOUCH_TARGET } from '../../theming/metrics';
import type { Overrides } from '../../theming/types';
import type { DrawerSheet } from '../Drawer/drawerStyles';

interface LevelTwoModalSheet {
  BackIcon: IconComponent;
  backButton: ViewStyle;
  levelOne: Overrides<DrawerSheet>;
  levelTwo: Overrides<DrawerSheet>;
}

export const makeLevelTwoModalStyles = (): { levelTwoModal: LevelTwoModalSheet } => ({
  levelTwoModal: {
    BackIcon: ChevronLeftIcon,
    backButton: { justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET },
    levelOne: {},
    levelTwo: {
      drawerHeader: { container: { marginBottom: 0 }, headerText: { textAlign: 'center' }, headerTextPreset: 'h5' },
    },
  },
});
