/*
 * Offers the global proxy through which libraries create their native objects. Names containing
 * `MMKV` get a factory for stores in memory, and others an object that answers null.
 */
import { answering } from './answers';

/**
 * Each call makes a separate, empty store. The typed getters share one `read`, which returns the
 * value as it was set, without converting it, or undefined for an unknown key.
 */
function createStore() {
  const values = new Map<string, unknown>();
  const read = (key: string) => values.get(key);
  return {
    addOnValueChangedListener: () => ({ remove: () => undefined }),
    clearAll: () => values.clear(),
    contains: (key: string) => values.has(key),
    getAllKeys: () => [...values.keys()],
    getBoolean: read,
    getBuffer: read,
    getNumber: read,
    getString: read,
    remove: (key: string) => values.delete(key),
    set: (key: string, value: unknown) => void values.set(key, value),
    trim: () => undefined,
  };
}

/** The bridge of some libraries, the key-value store among them. */
export function installNitro(): void {
  Object.assign(globalThis, {
    NitroModulesProxy: {
      buildType: 'release',
      createHybridObject: (name: string) =>
        answering(name.includes('MMKV') ? { createMMKV: createStore, initializeMMKV: () => undefined } : {}),
      createNativeArrayBuffer: (length: number) => new ArrayBuffer(length),
      hasHybridObject: () => true,
      hasNativeState: () => false,
      version: '0.37.2',
    },
  });
}
