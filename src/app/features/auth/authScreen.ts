import { authNavConfig } from '@sdks/auth/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { AuthSdkWrapper } from './AuthSdkWrapper';

export const authScreen: FeatureScreen = {
  name: ScreenNames.AUTH_SDK,
  navConfig: authNavConfig,
  getComponent: () => AuthSdkWrapper,
};
