/*
 * Keeps unencrypted values on the device as text, one platform store for each namespace. The typed
 * setters turn their value into text and hand it to setString; the getters take the text from the
 * private read and turn it back, or fall to a default. Values are not cached here, because the
 * platform store is opened at each access.
 */
import type { KeyValueStorage } from '@core/host';
import { isPlainObject } from '@core/utils';
import { openStore } from '@platform/storage';

import type { StorageNamespace } from './namespaces';

class PlainStorage implements KeyValueStorage {
  constructor(private readonly namespace: StorageNamespace) {}

  async getString(key: string, defaultValue?: string): Promise<string> {
    // An empty string is a stored value and is returned as such; the default stands in only for an
    // absent one.
    const value = this.read(key) ?? defaultValue;
    if (value === undefined) throw new Error(`missing value for ${key}`);
    return value;
  }

  async setString(key: string, value: string): Promise<void> {
    openStore(this.namespace).set(key, value);
  }

  async getBool(key: string, defaultValue: boolean): Promise<boolean> {
    const text = this.read(key);
    // Text other than "true" and "false" counts as absent, so "yes" with a default of true gives
    // true.
    return text === 'true' || (text !== 'false' && defaultValue);
  }

  setBool(key: string, value: boolean): Promise<void> {
    return this.setString(key, String(value));
  }

  async getInt(key: string, defaultValue: number): Promise<number> {
    const text = this.read(key);
    // A stored "0" is non-empty text and gives 0, not the default; "" and "3.5" give the default.
    return text && /^-?\d+$/.test(text) ? Number(text) : defaultValue;
  }

  setInt(key: string, value: number): Promise<void> {
    // The fraction is dropped, 2.9 to 2 and -2.9 to -2, because getInt would not accept a decimal
    // point.
    return this.setString(key, String(Math.trunc(value)));
  }

  /** Rejects when what is stored is not a record or a list. */
  getObject<T extends object>(key: string, defaultValue: T): Promise<T>;
  getObject<T extends object>(key: string): Promise<T | undefined>;
  async getObject(key: string, defaultValue?: object): Promise<object | undefined> {
    const text = this.read(key);
    // The default is for an absent key only; text that is not valid JSON makes the parse throw, so
    // the promise rejects.
    if (text === undefined) return defaultValue;
    const value: unknown = JSON.parse(text);
    if (isPlainObject(value) || Array.isArray(value)) return value;
    throw new Error(`${key} does not hold an object`);
  }

  async setObject(key: string, value: object): Promise<void> {
    await this.setString(key, JSON.stringify(value));
  }

  async removeItem(key: string): Promise<void> {
    openStore(this.namespace).remove(key);
  }

  private read(key: string): string | undefined {
    return openStore(this.namespace).get(key);
  }
}

const stores: Partial<Record<StorageNamespace, KeyValueStorage>> = {};

/** The unencrypted store of a namespace; always the same object, so it can be a hook's dependency. */
export function storage(namespace: StorageNamespace): KeyValueStorage {
  return (stores[namespace] ??= new PlainStorage(namespace));
}
