export interface KeychainEntry {
  username: string;
  password: string;
}

export interface KeychainOptions {
  /** Names the entry; without it, the app's default entry. */
  service?: string;
  accessible?: 'whenUnlocked' | 'afterFirstUnlock' | 'whenPasscodeSetThisDeviceOnly';
  /** Keeps the entry behind the biometric check, with this text on the prompt. Give it on write and on read. */
  biometricPrompt?: string;
}

export interface Keychain {
  /** Rejects with a `KeychainCancelledError` when the member closes the biometric prompt. */
  get(options?: KeychainOptions): Promise<KeychainEntry | undefined>;
  set(entry: KeychainEntry, options?: KeychainOptions): Promise<void>;
  remove(options?: KeychainOptions): Promise<void>;
}

/** Encrypted text by key, kept apart from the keychain's entries, for phones on which those do not answer. */
export interface SecureItemStore {
  get(key: string): Promise<string | undefined>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}
