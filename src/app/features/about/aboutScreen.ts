/*
 * Describes the about screen for the app's navigation, with the wrapper handed over through a
 * function.
 */
import { aboutNavConfig } from '@sdks/about/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { AboutWrapper } from './AboutWrapper';

export const aboutScreen: FeatureScreen = {
  name: ScreenNames.ABOUT_SDK,
  navConfig: aboutNavConfig,
  getComponent: () => AboutWrapper,
};
