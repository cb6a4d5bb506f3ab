/*
 * Adds secure storage to the service context, typed with the content, features and state of the
 * auth SDK.
 */
import type { SecureStorage } from '@core/host';
import type { ServiceContext } from '@core/service';

import type { AuthContent } from '../content';
import type { AuthFeatures } from '../contract';
import type { AuthState } from '../state';

export interface AuthServiceContext extends ServiceContext<AuthContent, AuthFeatures, AuthState> {
  secureStorage: SecureStorage;
}
