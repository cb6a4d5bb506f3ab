import { createMMKV, type MMKV } from 'react-native-mmkv';

import type { OpenStore } from './types';

const opened = new Map<string, MMKV>();

export const openStore: OpenStore = (name) => {
  const store = opened.get(name) ?? createMMKV({ id: name });
  opened.set(name, store);
  return {
    get: (key) => store.getString(key),
    set: (key, value) => store.set(key, value),
    remove: (key) => void store.remove(key),
    keys: () => store.getAllKeys(),
  };
};
