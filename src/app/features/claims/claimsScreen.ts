import { claimsNavConfig } from '@sdks/claims/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { ClaimsWrapper } from './ClaimsWrapper';

export const claimsScreen: FeatureScreen = {
  name: ScreenNames.CLAIMS_TAB,
  navConfig: claimsNavConfig,
  getComponent: () => ClaimsWrapper,
};
