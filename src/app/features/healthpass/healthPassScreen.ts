/*
 * Registers the health pass as a screen, joining its name and the SDK's navigation config to the
 * wrapper that mounts it.
 */
import { healthPassNavConfig } from '@sdks/healthpass/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { HealthPassWrapper } from './HealthPassWrapper';

export const healthPassScreen: FeatureScreen = {
  name: ScreenNames.HEALTH_PASS_SDK,
  navConfig: healthPassNavConfig,
  getComponent: () => HealthPassWrapper,
};
