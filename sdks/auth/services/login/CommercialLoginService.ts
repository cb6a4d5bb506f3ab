import type { Credentials } from '../accounts/types';
import type { AuthServiceContext } from '../AuthServiceContext';
import { CommercialLoginAdapter } from './adapters/CommercialLoginAdapter';
import { LoginOktaAdapter } from './adapters/LoginOktaAdapter';
import { CommercialPreCacheAdapter } from './adapters/PreCacheAdapter';
import { CommercialUpdateCaregiverAttestationAdapter } from './adapters/UpdateCaregiverAttestationAdapter';
import { BIOMETRIC_LOGIN, OKTA_LOGIN } from './endpoints';
import { LoginService, type LoginAdapters, type LoginStores } from './LoginService';
import type { LoginRequestBody, LoginResult } from './types';

interface Adapters extends LoginAdapters {
  loginAdapter: CommercialLoginAdapter;
}

export class CommercialLoginService extends LoginService<Adapters> {
  static getDefaultAdapters(): Adapters {
    return {
      loginAdapter: new CommercialLoginAdapter(),
      loginOktaAdapter: new LoginOktaAdapter(),
      preCacheAdapter: new CommercialPreCacheAdapter(),
      updateCaregiverAttestationAdapter: new CommercialUpdateCaregiverAttestationAdapter(),
    };
  }

  constructor(context: AuthServiceContext, stores: LoginStores, overrides?: Partial<Adapters>) {
    super(context, stores, { ...CommercialLoginService.getDefaultAdapters(), ...overrides });
  }

  protected async authenticate(
    body: LoginRequestBody,
    onTokens: (tokens: Credentials) => Promise<void>,
  ): Promise<LoginResult> {
    const response = await this.serviceProvider.callService(
      'refreshToken' in body ? BIOMETRIC_LOGIN : OKTA_LOGIN,
      body,
    );
    const { accessToken, refreshToken } = response;
    await onTokens({ accessToken, refreshToken });
    return this.adapters.loginAdapter.transformResponse(response);
  }
}
