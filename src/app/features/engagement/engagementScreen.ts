import { DashboardFeatures } from '@sdks/dashboard/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { getEngagementNavConfig } from './engagementNavConfig';
import { EngagementWrapper } from './EngagementWrapper';

export const engagementScreen: FeatureScreen = {
  name: ScreenNames.WELLNESS_TAB,
  navConfig: (enabledFeatures) => getEngagementNavConfig(enabledFeatures),
  getComponent: () => EngagementWrapper,
  isAvailable: (enabledFeatures) => enabledFeatures.has(DashboardFeatures.ENGAGEMENT),
};
