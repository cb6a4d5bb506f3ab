/** One namespace of the plain store. Its values survive a restart and are not encrypted. */
export interface KeyValueStorage {
  /** Without a default, an absent key rejects with "missing value". */
  getString(key: string, defaultValue?: string): Promise<string>;
  setString(key: string, value: string): Promise<void>;
  getBool(key: string, defaultValue: boolean): Promise<boolean>;
  setBool(key: string, value: boolean): Promise<void>;
  getInt(key: string, defaultValue: number): Promise<number>;
  setInt(key: string, value: number): Promise<void>;
  getObject<T extends object>(key: string, defaultValue: T): Promise<T>;
  getObject<T extends object>(key: string): Promise<T | undefined>;
  setObject(key: string, value: object): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** One namespace of the encrypted store. */
export interface SecureStorage {
  /** Gives back the JSON value that was stored. */
  getSecureData(key: string): Promise<unknown>;
  /** An absent value removes the item. */
  setSecureData(key: string, value: unknown): Promise<void>;
  resetSecureData(key: string): Promise<void>;
}

export enum SECURE_STORAGE_ERROR_CODE {
  ITEM_NOT_FOUND = 'ITEM_NOT_FOUND',
}
