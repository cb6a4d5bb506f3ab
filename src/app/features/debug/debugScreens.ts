import { debugNavConfig } from '@sdks/debug/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { DebugWrapper } from './DebugWrapper';

/** The only way into the debug menu's code. Release bundles take the empty twin of this file. */
export const debugScreens: FeatureScreen[] = [
  { name: ScreenNames.DEBUG, navConfig: debugNavConfig, getComponent: () => DebugWrapper },
];
