import { sha256, toHex } from '@platform/crypto';
import { keychain, type KeychainOptions, secureItemStore } from '@platform/keychain';
import { openStore } from '@platform/storage';
import { system } from '@platform/system';

import { decrypt, encrypt } from './cipher';
import {
  createEncryptionKey,
  type EncryptionKey,
  getEncryptionKey,
  InvalidKeyError,
  MissingKeyError,
} from './encryptionKeys';
import type { SecureStorageNamespace } from './namespaces';

const entries = () => openStore('SecureStorage');

/**
 * The places where one item's text can lie: encrypted in a plain store, with a key of its own in the keychain, or
 * in the native store on a phone whose keychain does not answer. A phone can go back and forth between the two from
 * one run to the next, so a change in one place clears the other.
 */
export class SecureItem {
  readonly fullKey: string;

  constructor(
    private readonly namespace: SecureStorageNamespace,
    private readonly key: string,
  ) {
    this.fullKey = `${namespace}.${key}`;
  }

  async readEncrypted(options?: KeychainOptions): Promise<string | undefined> {
    const material = await getEncryptionKey(this.fullKey, options);
    // Earlier versions stored the cipher text under the plain name.
    const legacy = entries().get(this.fullKey);
    if (legacy) this.putEntry(material, legacy);
    const cipherText = entries().get(this.entryName(material));
    return cipherText ? decrypt(cipherText, material.key, material.iv) : undefined;
  }

  async writeEncrypted(text: string, options?: KeychainOptions): Promise<void> {
    const material = await getEncryptionKey(this.fullKey, options).catch((error: unknown) => {
      if (!(error instanceof MissingKeyError || error instanceof InvalidKeyError)) throw error;
      this.removeEntries();
      return createEncryptionKey(this.fullKey, options);
    });
    this.putEntry(material, encrypt(text, material.key, material.iv));
    if (system.isAndroid) await secureItemStore.remove(this.fullKey);
  }

  readNative(): Promise<string | undefined> {
    return secureItemStore.get(this.fullKey);
  }

  async writeNative(text: string): Promise<void> {
    await secureItemStore.set(this.fullKey, text);
    this.removeEntries();
  }

  async remove({ usesFallback }: { usesFallback: boolean }): Promise<void> {
    this.removeEntries();
    if (system.isAndroid) await secureItemStore.remove(this.fullKey);
    const keyRemoval = keychain.remove({ service: this.fullKey });
    // A keychain that does not answer is not waited for; the key it keeps has nothing left to open.
    if (usesFallback) keyRemoval.catch(() => undefined);
    else await keyRemoval;
  }

  /** Holds the encrypted entry's name, so that the entry can be removed without the keychain. */
  private get pointer(): string {
    return `pointer.${toHex(sha256(this.fullKey))}`;
  }

  private entryName({ key, iv }: EncryptionKey): string {
    return `${this.namespace}.${encrypt(JSON.stringify(this.key), key, iv)}`;
  }

  private putEntry(material: EncryptionKey, cipherText: string): void {
    const name = this.entryName(material);
    entries().set(this.pointer, name);
    entries().set(name, cipherText);
    entries().remove(this.fullKey);
  }

  private removeEntries(): void {
    const name = entries().get(this.pointer);
    if (name) entries().remove(name);
    entries().remove(this.pointer);
    entries().remove(this.fullKey);
  }
}
