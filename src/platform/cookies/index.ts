import CookieManager from '@preeternal/react-native-cookie-manager';

import type { CookieStore } from './types';

export type { Cookie } from './types';

export const cookies: CookieStore = {
  async set(url, cookie, useWebkit = false) {
    await CookieManager.set(url, { ...cookie, secure: url.startsWith('https:') }, useWebkit);
  },
  async get(url, useWebkit = false) {
    const stored = await CookieManager.getAsArray(url, useWebkit);
    return Object.fromEntries(stored.map(({ name, value }) => [name, value]));
  },
  async clearAll() {
    await CookieManager.clearAllStores();
  },
};
