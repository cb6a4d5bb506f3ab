/*
 * Keeps one set of credentials as a string whose form depends on whether the encryption key is
 * there yet. The constructor doesn't wait for the key, so storing and reading work from the start.
 */
import { consoleLog } from '@core/utils';
import type { Credentials, CredentialStorage } from '@sdks/auth/contract';

import { createEncryptionKey, decrypt, encrypt, type EncryptionKey } from '../storage';

/** Holds the signed-in member's tokens, encrypted and in memory only. */
export class InMemoryCredentialStorage implements CredentialStorage {
  private material: EncryptionKey | undefined;
  /** Cipher text once the key has arrived; until then, the JSON text itself. */
  private held: string | undefined;

  constructor() {
    createEncryptionKey('inMemoryCredentialStorage').then(
      (material) => {
        this.material = material;
        // Converts earlier text in the same step that sets the key, because getCredentials
        // decrypts from then on.
        if (this.held !== undefined) this.held = encrypt(this.held, material.key, material.iv);
      },
      (error: unknown) => consoleLog.warn('no key for the credential store', error),
    );
  }

  storeCredentials = (credentials: Credentials): void => {
    const text = JSON.stringify(credentials);
    this.held = this.material ? encrypt(text, this.material.key, this.material.iv) : text;
  };

  getCredentials = (): Credentials => {
    if (this.held === undefined) return {};
    // Text that can't be decrypted or parsed gives empty credentials, just as when nothing is
    // stored.
    try {
      return JSON.parse(this.material ? decrypt(this.held, this.material.key, this.material.iv) : this.held);
    } catch (error) {
      consoleLog.warn(error);
      return {};
    }
  };

  clear(): void {
    this.held = undefined;
  }
}
