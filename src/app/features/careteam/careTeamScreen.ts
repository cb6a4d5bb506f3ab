import { CareTeamNavigator } from '@sdks/careteam';
import { CareTeamFeatures, careTeamNavConfig } from '@sdks/careteam/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

// The shared context is already around it, so the row mounts only the navigator.
export const careTeamScreen: FeatureScreen = {
  name: ScreenNames.CARE_TEAM_SDK,
  navConfig: careTeamNavConfig,
  getComponent: () => CareTeamNavigator,
  isAvailable: (flags) => flags.has(CareTeamFeatures.CARE_TEAM_SDK),
};
