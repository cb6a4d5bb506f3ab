import { hasStatus } from '@core/errors';
import { AuthEvent, eventBus } from '@core/events';
import { afterLogout, INACTIVITY_LIMIT_SECONDS, watchMember } from '@core/lifecycle';
import { getBusinessContextConfig, type MemberContext } from '@core/models';
import * as Auth from '@core/models/auth';
import { AbstractService } from '@core/service';

import { AuthFeatures } from '../../contract';
import {
  BiometricLoginUnavailableError,
  LoginCaregiverReattestationRequiredError,
  LoginContactUpdateRequiredError,
  LoginLeftError,
  LoginTermsOfUseError,
  LoginTwoFactorRequiredError,
} from '../../utils/errors/login';
import { getDeviceFingerprint, setDeviceFingerprint } from '../accounts/deviceFingerprint';
import type { AccountManager, BiometricsHelper, Credentials, CredentialStorage } from '../accounts/types';
import { isSameUsername } from '../accounts/username';
import type { AuthServiceContext } from '../AuthServiceContext';
import type { LoginOktaAdapter } from './adapters/LoginOktaAdapter';
import type { PreCacheAdapter } from './adapters/PreCacheAdapter';
import type {
  CaregiverAttestationRequest,
  UpdateCaregiverAttestationAdapter,
} from './adapters/UpdateCaregiverAttestationAdapter';
import { PRE_CACHE, UPDATE_CAREGIVER_ATTESTATION } from './endpoints';
import type { LoginRequest, LoginRequestBody, LoginResult } from './types';

export interface LoginStores {
  accountManager: AccountManager;
  biometricsHelper: BiometricsHelper;
  inMemoryCredentialStorage: CredentialStorage;
}

export interface LoginAdapters {
  loginOktaAdapter: LoginOktaAdapter;
  preCacheAdapter: PreCacheAdapter;
  updateCaregiverAttestationAdapter: UpdateCaregiverAttestationAdapter;
}

/** Rejects the steps of a login that the member has left, so that its late answer signs nobody in. */
type GoOn = () => void;

async function watchLogin(): Promise<GoOn> {
  // The end of an earlier session would look as if the member had left this login.
  await afterLogout();
  const hasLeft = watchMember();
  const begunAt = Date.now();
  return () => {
    // An app that was put aside meanwhile may be in anyone's hands.
    const isOver = Date.now() - begunAt > INACTIVITY_LIMIT_SECONDS * 1000;
    if (isOver || hasLeft()) throw new LoginLeftError();
  };
}

export abstract class LoginService<
  TAdapters extends LoginAdapters = LoginAdapters,
> extends AbstractService<AuthServiceContext> {
  constructor(
    context: AuthServiceContext,
    private readonly stores: LoginStores,
    protected readonly adapters: TAdapters,
  ) {
    super(context);
  }

  /**
   * Trades the identity provider's proof for the line's session and the member's data. It waits for `onTokens` as soon
   * as the back end has given them, before any further call.
   */
  protected abstract authenticate(
    body: LoginRequestBody,
    onTokens: (tokens: Credentials) => Promise<void>,
  ): Promise<LoginResult>;

  /** Signs the member in, or rejects; with a `LoginInterruptedError` when the member has to do something first. */
  async login(request: LoginRequest): Promise<void> {
    await this.runLogin(request, await watchLogin());
  }

  /** Takes a login up after an interruption. The caller clears the flag of the step that the member has done. */
  async continueLogin(loginResult: LoginResult): Promise<void> {
    await this.finishLogin(loginResult, await watchLogin());
  }

  /** Rejects with `BiometricLoginUnavailableError` when the member has to use the hosted page instead. */
  async biometricLogin(username: string, promptMessage: string): Promise<void> {
    const goOn = await watchLogin();
    const refreshToken = await this.stores.biometricsHelper.getCredentials(username, promptMessage).catch(() => {
      throw new BiometricLoginUnavailableError();
    });
    goOn();
    if (!refreshToken) return this.giveUpBiometricLogin(username);
    try {
      await this.runLogin({ source: Auth.Login.SourceType.BIOMETRIC, username, refreshToken }, goOn);
    } catch (error) {
      if (hasStatus(error, 401)) return this.giveUpBiometricLogin(username);
      throw error;
    }
  }

  async updateCaregiverAttestation(request: CaregiverAttestationRequest): Promise<void> {
    const body = this.adapters.updateCaregiverAttestationAdapter.transformRequest(request);
    await this.serviceProvider.callService(UPDATE_CAREGIVER_ATTESTATION, body);
  }

  private async runLogin(request: LoginRequest, goOn: GoOn): Promise<void> {
    const body = this.adapters.loginOktaAdapter.transformRequest(request);
    const fingerprint = request.username && (await getDeviceFingerprint(request.username, this.context.secureStorage));
    // On the hosted page somebody else may have signed in than was expected.
    const username = request.source === Auth.Login.SourceType.KEYBOARD ? undefined : request.username;
    const loginResult = await this.authenticate({ ...body, fingerprint }, async (tokens) => {
      await this.renewBiometricCredential(tokens, username);
      goOn();
    });
    await this.renewBiometricCredential(loginResult.credentials, loginResult.username);

    if (loginResult.requires2FA) throw new LoginTwoFactorRequiredError();
    this.throwIfTermsOfUseUnacknowledged(loginResult);
    await this.finishLogin(loginResult, goOn);
  }

  private async finishLogin(loginResult: LoginResult, goOn: GoOn): Promise<void> {
    goOn();
    this.throwIfCareGiverReattestationRequired(loginResult);
    if (loginResult.isContactUpdateRequired) throw new LoginContactUpdateRequiredError(loginResult);

    const {
      credentials = {},
      partialRegistrationIndicators,
      resumeToken,
      termsOfUseVersion,
      ...memberContext
    } = loginResult;
    if (!memberContext.profile?.primaryId) throw new Error('The login names no member');
    await this.rememberAccount(memberContext).catch((error: unknown) => {
      this.context.logger.warn('Could not remember the account', { error });
    });
    goOn();
    this.stores.inMemoryCredentialStorage.storeCredentials(credentials);
    eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, memberContext);
    void this.preCache(memberContext);
  }

  /** Lets the back end gather the member's data while the home screen is being drawn. */
  private async preCache(request: { username?: string }): Promise<void> {
    try {
      await this.serviceProvider.callService(PRE_CACHE, this.adapters.preCacheAdapter.transformRequest(request));
    } catch (error) {
      this.context.logger.warn('Pre-caching failed', { error });
    }
  }

  private throwIfCareGiverReattestationRequired(loginResult: LoginResult): void {
    const feature = AuthFeatures.CAREGIVER_REATTESTATION;
    const isOn = loginResult.featureFlags?.includes(feature) || this.context.features.isEnabled(feature);
    if (isOn && loginResult.requiresCaregiverReattestation)
      throw new LoginCaregiverReattestationRequiredError(loginResult);
  }

  private throwIfTermsOfUseUnacknowledged(loginResult: LoginResult): void {
    const indicators = loginResult.partialRegistrationIndicators;
    if (indicators?.isForceSetInitialTOU || indicators?.isForceSetLatestTOU)
      throw new LoginTermsOfUseError(loginResult);
  }

  /** The credential will never work again, so it is not offered again; the member is invited to set it up anew. */
  private async giveUpBiometricLogin(username: string): Promise<never> {
    const reset = { biometricLoginEnabled: false, biometricPromptCount: 0, lastBiometricLoginPrompt: undefined };
    await this.stores.accountManager.updateStoredAccount({ username, ...reset }).catch((error: unknown) => {
      this.context.logger.warn('Could not turn biometric login off', { error });
    });
    throw new BiometricLoginUnavailableError();
  }

  /** The credential that was used may be void by now, however the login ends. */
  private async renewBiometricCredential({ refreshToken }: Credentials = {}, username?: string): Promise<void> {
    if (!refreshToken || !username) return;
    await this.stores.biometricsHelper
      .renewCredentials({ credential: refreshToken, username })
      .catch((error: unknown) => this.context.logger.warn('Could not keep the new biometric credential', { error }));
  }

  private async rememberAccount(memberContext: MemberContext): Promise<void> {
    const { emulation, fingerprint, username } = memberContext;
    // A representative's phone keeps nothing of the members they act for.
    if (!username || emulation) return;
    if (fingerprint) setDeviceFingerprint(username, fingerprint, this.context.secureStorage);

    const { accountManager } = this.stores;
    const isStored = (await accountManager.getStoredAccounts()).some((account) =>
      isSameUsername(account.username, username),
    );
    if (isStored || (await accountManager.getRememberUsernameDefault())) {
      await accountManager.storeAccount({ businessContextConfig: getBusinessContextConfig(memberContext), username });
    }
  }
}
