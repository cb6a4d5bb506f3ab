import { idCardNavConfig } from '@sdks/idcard/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { SavedIdCards } from './SavedIdCards';

/** Before login. It stands apart, because a browser loads what follows login later. */
export const savedIdCardScreen: FeatureScreen = {
  name: ScreenNames.IDCARD_COLD_STATE_SDK,
  navConfig: idCardNavConfig,
  getComponent: () => SavedIdCards,
};
