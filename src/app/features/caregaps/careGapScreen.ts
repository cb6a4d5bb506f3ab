/*
 * Registers the care gap screen with its navigation config and the wrapper that brings its own SDK
 * context.
 */
import { CareGapFeatures, careGapNavConfig } from '@sdks/caregaps/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { CareGapWrapper } from './CareGapWrapper';

export const careGapScreen: FeatureScreen = {
  name: ScreenNames.CARE_GAP_SDK,
  navConfig: careGapNavConfig,
  getComponent: () => CareGapWrapper,
  // Without this flag the row reports itself unavailable.
  isAvailable: (enabledFeatures) => enabledFeatures.has(CareGapFeatures.CARE_GAP),
};
