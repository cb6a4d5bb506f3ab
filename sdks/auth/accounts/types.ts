import type { BusinessContextConfig } from '@core/models';

/** An account that has signed in on this device. User names are compared without regard to case. */
export interface StoredAccount {
  username: string;
  businessContextConfig?: BusinessContextConfig;
  biometricLoginEnabled?: boolean;
  biometricPromptCount?: number;
  /** Milliseconds since 1970. */
  lastBiometricLoginPrompt?: number;
}

export interface AccountManager {
  /** The account used last comes first. */
  getStoredAccounts(): Promise<StoredAccount[]>;
  /** Adds the account, or moves it to the front and keeps what is known of it. */
  storeAccount(account: StoredAccount): Promise<void>;
  /** Changes an account that is stored. Turning biometric login off also deletes its credential. */
  updateStoredAccount(account: StoredAccount): Promise<void>;
  removeStoredAccount(username: string): Promise<void>;
  /** `reinstall` also drops a list that can no longer be read. */
  removeAllStoredAccounts(options?: { reinstall?: boolean }): Promise<void>;
  getRememberUsernameDefault(): Promise<boolean>;
  setRememberUsernameDefault(remember: boolean): Promise<void>;
}

/** The signed-in member's tokens from the identity provider. */
export interface Credentials {
  accessToken?: string;
  refreshToken?: string;
}

export interface CredentialStorage {
  storeCredentials(credentials: Credentials): void;
  getCredentials(): Credentials;
}

export interface SecureStore {
  getSecureData(key: string): Promise<unknown>;
  setSecureData(key: string, value: unknown): Promise<void>;
}
