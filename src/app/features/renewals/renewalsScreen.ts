/*
 * Describes the renewals screen, which sets no isAvailable and so depends on no feature flag.
 */
import { renewalsNavConfig } from '@sdks/renewals/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { RenewalsWrapper } from './RenewalsWrapper';

export const renewalsScreen: FeatureScreen = {
  name: ScreenNames.RENEWALS_SDK,
  navConfig: renewalsNavConfig,
  getComponent: () => RenewalsWrapper,
};
