import { SECURE_STORAGE_ERROR_CODE } from '@core/host';
import { consoleLog, getStringProp } from '@core/utils';
import type { KeychainOptions } from '@platform/keychain';

import { initializeSecureStorage } from './encryptionKeys';
import type { SecureStorageNamespace } from './namespaces';
import { SecureItem } from './SecureItem';

const lastOperations = new Map<string, Promise<unknown>>();

/** Operations on one item take turns: two first writes at once would each make a key, and one would be lost. */
function inTurn<T>({ fullKey }: SecureItem, operation: () => Promise<T>): Promise<T> {
  const result = Promise.resolve(lastOperations.get(fullKey)).then(operation);
  const settled: Promise<unknown> = result
    .catch(() => undefined)
    .finally(() => lastOperations.get(fullKey) === settled && lastOperations.delete(fullKey));
  lastOperations.set(fullKey, settled);
  return result;
}

function parseJson(text: string | undefined): unknown {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}

async function read(item: SecureItem, options?: KeychainOptions): Promise<unknown> {
  const { usesFallback } = await initializeSecureStorage();
  if (usesFallback) return parseJson(await item.readNative());
  try {
    return parseJson(await item.readEncrypted(options));
  } catch (error) {
    const code = getStringProp(error, 'code');
    if (code === SECURE_STORAGE_ERROR_CODE.ITEM_NOT_FOUND) return undefined;
    // The keychain's own refusals carry a code. They say nothing about the item, so they must not read as "absent".
    if (code !== undefined) throw error;
    consoleLog.warn('[SecureStorage] Error in getSecureData:', error);
    return undefined;
  }
}

async function write(item: SecureItem, value: unknown, options?: KeychainOptions): Promise<void> {
  const { usesFallback } = await initializeSecureStorage();
  try {
    if (value == null) await item.remove({ usesFallback });
    else if (usesFallback) await item.writeNative(JSON.stringify(value));
    else await item.writeEncrypted(JSON.stringify(value), options);
  } catch (error) {
    consoleLog.error('[SecureStorage] Error in setSecureData:', error);
    throw error;
  }
}

function createSecureStorage(namespace: SecureStorageNamespace) {
  const setSecureData = (key: string, value: unknown, options?: KeychainOptions): Promise<void> => {
    const item = new SecureItem(namespace, key);
    return inTurn(item, () => write(item, value, options));
  };
  return {
    getSecureData(key: string, options?: KeychainOptions): Promise<unknown> {
      const item = new SecureItem(namespace, key);
      return inTurn(item, () => read(item, options));
    },
    setSecureData,
    resetSecureData: (key: string): Promise<void> => setSecureData(key, undefined),
  };
}

const stores: Partial<Record<SecureStorageNamespace, ReturnType<typeof createSecureStorage>>> = {};

/** The encrypted store of a namespace; always the same object. It takes any value that can be written as JSON. */
export function getSecureStorage(namespace: SecureStorageNamespace) {
  return (stores[namespace] ??= createSecureStorage(namespace));
}
