/*
 * Describes the benefits screen for the app's navigation; its component picks the web page or the
 * navigator when rendered.
 */
import { benefitsNavConfig } from '@sdks/benefits/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { BenefitsWrapper } from './BenefitsWrapper';

export const benefitsScreen: FeatureScreen = {
  name: ScreenNames.BENEFITS_SDK,
  navConfig: benefitsNavConfig,
  getComponent: () => BenefitsWrapper,
};
