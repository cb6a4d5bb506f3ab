/*
 * Defines what the sign-in code receives from the app around it and what its screens can reach
 * through context. The host hands over a config with its own functions and storage, plus factories
 * for the services. The context value offers the same host members, but with the services
 * themselves in place of the factories. The provider and hooks at the end are typed by that value.
 */
import type { KeyValueStorage, SDKConfig, SecureStorage, ServiceFactories, WebviewUrlProvider } from '@core/host';
import type { BusinessContextConfig } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';

import type { AuthContent } from './content';
import type { AuthFeatures } from './contract';
import type { GetAuthIllustration } from './illustrations';
import type { AuthParamList } from './navigation/routes';
import type { AccountRecoveryService } from './services/accountRecovery/AccountRecoveryService';
import type { AccountManager } from './services/accounts/types';
import type { GetSecurityQuestionsService } from './services/accountSetup/GetSecurityQuestionsService';
import type { AuthServiceContext } from './services/AuthServiceContext';
import type { LoginService } from './services/login/LoginService';
import type { MemberIdCardService } from './services/registration/MemberIdCardService';
import type { RegistrationService } from './services/registration/RegistrationService';
import type { TermsOfUseService } from './services/termsOfUse/TermsOfUseService';
import type { AuthState } from './state';
import type { AuthStyles } from './styles';

/**
 * The names serve twice: as keys of the factories in the config and as members of the context
 * value. A new service added here is therefore required in both.
 */
export interface AuthServices {
  accountRecoveryService: AccountRecoveryService;
  getSecurityQuestionsService: GetSecurityQuestionsService;
  loginService: LoginService;
  memberIdCardService: MemberIdCardService;
  registrationService: RegistrationService;
  termsOfUseService: TermsOfUseService;
}

/**
 * Shared by the config and the context value, so that a member added here reaches the screens
 * under the same name and type.
 */
interface FromHost {
  accountManager: AccountManager;
  appUpdateAvailable: boolean;
  /** Ends whatever session a login that did not finish has opened. */
  endSession: () => Promise<void>;
  /**
   * Optional, so a caller has to cope with a host that does not provide it.
   */
  getHasOfflineIdCards?: () => Promise<boolean>;
  /** The app's registration at the identity provider. */
  loginClient: { clientId: string; redirectUri: string };
  oktaAuthorizationUrl?: string;
  /** Of members whom the phone is to forget, by any of their ids. */
  removeSavedIdCards: (memberIds: readonly string[]) => Promise<void>;
  secureStorage: SecureStorage;
  setBusinessContext: (account: BusinessContextConfig) => void;
  unencryptedStorage: KeyValueStorage;
  webviewUrlProvider: WebviewUrlProvider;
}

export interface AuthSDKConfig extends SDKConfig, FromHost {
  /**
   * Only these two parts of the state come from the host; the type keeps the rest of `AuthState`
   * out of the config.
   */
  appState: Pick<AuthState, 'business' | 'memberState'>;
  services: ServiceFactories<AuthServices, AuthServiceContext>;
}

export interface AuthContextValue
  extends SDKContext<AuthContent, AuthStyles, AuthFeatures, AuthState>, AuthServices, FromHost {
  /**
   * Not part of the config, so it has to be added when the context value is put together.
   */
  getIllustration: GetAuthIllustration;
}

/**
 * One call makes the provider and both hooks, which ties them to the same context. They are
 * renamed here because the call returns them under general names.
 */
export const {
  Provider: AuthContextProvider,
  useContext: useAuthContext,
  useContextOnly: useAuthContextOnly,
} = createSDKContext<AuthContextValue, AuthParamList>('Auth');
