/*
 * Describes the login screen for navigation, and offers a separate step that prepares the login.
 */
import { prepareLogin } from '@sdks/auth';
import { authNavConfig } from '@sdks/auth/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import { storage, StorageNamespace } from '../../storage';
import type { FeatureScreen } from '../types';
import { AuthSdkWrapper } from './AuthSdkWrapper';

export const authScreen: FeatureScreen = {
  name: ScreenNames.AUTH_SDK,
  navConfig: authNavConfig,
  getComponent: () => AuthSdkWrapper,
};

/**
 * Uses the same storage namespace that AuthSdkWrapper passes to the SDK as unencryptedStorage.
 */
export const prepareAuthScreen = (): void => prepareLogin(storage(StorageNamespace.AuthSDK));
