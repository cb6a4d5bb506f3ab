import * as Auth from '@core/models/auth';

import type { Credentials } from '../accounts/types';
import type { AuthServiceContext } from '../AuthServiceContext';
import { LoginOktaAdapter } from './adapters/LoginOktaAdapter';
import { TolvaPreCacheAdapter } from './adapters/PreCacheAdapter';
import { TolvaLoginAdapter } from './adapters/TolvaLoginAdapter';
import { TolvaUpdateCaregiverAttestationAdapter } from './adapters/UpdateCaregiverAttestationAdapter';
import { GET_LOGIN_PROFILE, TOLVA_LOGIN } from './endpoints';
import { LoginService, type LoginAdapters, type LoginStores } from './LoginService';
import type { TolvaProfileRecord } from './tolvaWire';
import type { LoginRequestBody, LoginResult } from './types';

interface Adapters extends LoginAdapters {
  loginAdapter: TolvaLoginAdapter;
}

/** Every field of a profile is optional, so any other answer would pass for an empty one. */
function namesMember({ firstName, hcid, lastName, username }: TolvaProfileRecord): boolean {
  return [firstName, hcid, lastName, username].some((field) => typeof field === 'string' && field !== '');
}

export class TolvaLoginService extends LoginService<Adapters> {
  static getDefaultAdapters(context: AuthServiceContext): Adapters {
    return {
      loginAdapter: new TolvaLoginAdapter(context),
      loginOktaAdapter: new LoginOktaAdapter(),
      preCacheAdapter: new TolvaPreCacheAdapter(),
      updateCaregiverAttestationAdapter: new TolvaUpdateCaregiverAttestationAdapter(),
    };
  }

  constructor(context: AuthServiceContext, stores: LoginStores, overrides?: Partial<Adapters>) {
    super(context, stores, { ...TolvaLoginService.getDefaultAdapters(context), ...overrides });
  }

  protected async authenticate(
    body: LoginRequestBody,
    onTokens: (tokens: Credentials) => Promise<void>,
  ): Promise<LoginResult> {
    const { loginAdapter } = this.adapters;
    const login = await this.serviceProvider.callService(TOLVA_LOGIN, loginAdapter.transformRequest(body));
    const { accessToken, refreshToken } = login;
    await onTokens({ accessToken, refreshToken });
    // A login that is challenged has no session to ask for the profile with.
    const isChallenged = login.threatAssessment?.suggestedAction === Auth.SuggestedAction.TWO_FACTOR;
    const profile = isChallenged ? undefined : await this.serviceProvider.callService(GET_LOGIN_PROFILE);
    if (profile && !namesMember(profile)) throw new Error('The login profile names no member');
    return { ...loginAdapter.transformResponse({ login, profile }), credentials: { accessToken, refreshToken } };
  }
}
