import type { BusinessContextConfig } from '@core/models';
import type { SensorStatus } from '@platform/biometrics';

/** An account that has signed in on this device. User names are compared without regard to case. */
export interface StoredAccount {
  username: string;
  businessContextConfig?: BusinessContextConfig;
  biometricLoginEnabled?: boolean;
  biometricPromptCount?: number;
  /** Milliseconds since 1970. */
  lastBiometricLoginPrompt?: number;
}

/** What is kept of the invitations to biometric login. */
export type BiometricInvitations = Pick<StoredAccount, 'biometricPromptCount' | 'lastBiometricLoginPrompt'>;

export interface AccountManager {
  /** The account used last comes first. */
  getStoredAccounts(): Promise<StoredAccount[]>;
  /** Adds the account, or moves it to the front and keeps what is known of it. */
  storeAccount(account: StoredAccount): Promise<void>;
  /** Changes a stored account. Turning biometric login on stores the account; turning it off deletes its credential. */
  updateStoredAccount(account: StoredAccount): Promise<void>;
  removeStoredAccount(username: string): Promise<void>;
  /** `reinstall` also forgets the earlier installation's choice to remember user names. */
  removeAllStoredAccounts(options?: { reinstall?: boolean }): Promise<void>;
  /** The invitations to all whose names are not remembered here. */
  getUnnamedInvitations(): Promise<BiometricInvitations>;
  setUnnamedInvitations(invitations: BiometricInvitations): Promise<void>;
  getRememberUsernameDefault(): Promise<boolean>;
  setRememberUsernameDefault(remember: boolean): Promise<void>;
}

export interface BiometricsHelper {
  isSensorAvailable(): Promise<SensorStatus>;
  /** Keeps the credential where only the biometric prompt releases it. Android prompts for the write too. */
  storeCredentials(item: { credential: string; username: string; promptMessage?: string }): Promise<void>;
  /** Keeps what a login gave in exchange for the credential released last. Never prompts. */
  renewCredentials(item: { credential: string; username: string }): Promise<void>;
  /** Shows the prompt. Gives nothing when the credential is gone, and rejects when the member is not recognized. */
  getCredentials(username: string, promptMessage: string): Promise<string | undefined>;
  removeCredentials(username: string): Promise<void>;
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
