/*
 * Registers the preventive care guide screen with the nav config from the SDK's contract and the
 * wrapper that builds the SDK's own config.
 */
import { preventiveCareGuideNavConfig } from '@sdks/preventivecare/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { PreventiveCareGuideWrapper } from './PreventiveCareGuideWrapper';

export const preventiveCareGuideScreen: FeatureScreen = {
  name: ScreenNames.PREVENTIVE_CARE_GUIDE_SDK,
  navConfig: preventiveCareGuideNavConfig,
  getComponent: () => PreventiveCareGuideWrapper,
};
