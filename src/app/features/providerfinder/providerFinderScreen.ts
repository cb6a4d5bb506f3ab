/*
 * Describes the screen that mounts the provider finder for signed-in members; either of its two
 * feature flags makes it available, and with neither the screen is not registered.
 */
import { ProviderFinderFeatures, providerFinderNavConfig } from '@sdks/providerfinder/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { ReroRaroWrapper } from './ReroRaroWrapper';

export const providerFinderScreen: FeatureScreen = {
  name: ScreenNames.PROVIDER_FINDER_SDK,
  navConfig: providerFinderNavConfig,
  getComponent: () => ReroRaroWrapper,
  // Virtual primary care comes with a search for urgent care.
  isAvailable: (flags) =>
    flags.has(ProviderFinderFeatures.PROVIDER_FINDER) || flags.has(ProviderFinderFeatures.VIRTUAL_PRIMARY_CARE),
};
