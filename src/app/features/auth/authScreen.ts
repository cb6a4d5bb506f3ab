import { authNavConfig } from '@sdks/auth';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { AuthSdkWrapper } from './AuthSdkWrapper';

export const authScreen: FeatureScreen = {
  name: ScreenNames.AUTH_SDK,
  navConfig: authNavConfig,
  getComponent: () => AuthSdkWrapper,
};
