import type { CookieStore } from './types';

// A page reaches only the cookies of its own host, which the sandbox shares.
const isOwnHost = (url: string) => new URL(url).hostname === location.hostname;

function readAll(): Record<string, string> {
  const pairs = document.cookie.split('; ').filter(Boolean);
  return Object.fromEntries(pairs.map((pair) => [pair.split('=', 1)[0], pair.slice(pair.indexOf('=') + 1)]));
}

export const cookies: CookieStore = {
  async set(url, { name, value, path = '/', expires }) {
    if (!isOwnHost(url)) return;
    const expiry = expires ? `; expires=${new Date(expires).toUTCString()}` : '';
    document.cookie = `${name}=${value.replaceAll(';', '%3B')}; path=${path}; samesite=lax${expiry}`;
  },
  get: async (url) => (isOwnHost(url) ? readAll() : {}),
  async clearAll() {
    for (const name of Object.keys(readAll())) document.cookie = `${name}=; path=/; max-age=0`;
  },
};
