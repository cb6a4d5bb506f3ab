import { createStore } from 'zustand/vanilla';

import { consoleLog } from '@core/utils';

import { tokenIsExpired } from './tokenIsExpired';

interface Tokens {
  accessToken?: string;
  refreshToken?: string;
}

export type RefreshTokenApi = (refreshToken: string) => Promise<{ accessToken: string; refreshToken?: string }>;

const REFRESH_INTERVAL = 60_000;

/** The sign-in of one mounted micro app. The host hands the tokens over once, and is not told of newer ones. */
export function createAuthStore() {
  const store = createStore<Tokens>(() => ({}));
  let refreshTokenApi: RefreshTokenApi | undefined;
  let refreshInterval: ReturnType<typeof setInterval> | undefined;
  let refreshPromise: Promise<boolean> | undefined;
  let refusedToken: string | undefined;

  async function exchangeRefreshToken(): Promise<boolean> {
    const session = store.getState();
    if (!refreshTokenApi || !session.refreshToken) {
      consoleLog.error(refreshTokenApi ? 'No refresh token available' : 'refreshTokenApi not initialized');
      return false;
    }
    try {
      const fresh = await refreshTokenApi(session.refreshToken);
      // Whoever has signed out meanwhile must stay so.
      if (store.getState() !== session) return false;
      store.setState({ accessToken: fresh.accessToken, refreshToken: fresh.refreshToken ?? session.refreshToken });
      return true;
    } catch (error) {
      consoleLog.error('Token refresh failed:', error);
      return false;
    }
  }

  /** Everyone who asks while a refresh runs gets its outcome, since a refresh token is good for one use. */
  function refreshTokens(): Promise<boolean> {
    if (refreshPromise) return refreshPromise;
    const running = exchangeRefreshToken().finally(() => {
      if (refreshPromise === running) refreshPromise = undefined;
    });
    refreshPromise = running;
    return running;
  }

  const needsRefresh = () => {
    const { accessToken } = store.getState();
    return accessToken !== undefined && (accessToken === refusedToken || tokenIsExpired(accessToken));
  };

  return {
    tokens: store,
    refreshTokens,

    login({ accessToken, refreshToken }: Tokens): void {
      store.setState({ accessToken, refreshToken });
    },

    /** Rejects when the tokens have expired and cannot be renewed. */
    async initializeRefreshApi(api: RefreshTokenApi): Promise<void> {
      refreshTokenApi = api;
      const session = store.getState();
      if (needsRefresh() && !(await refreshTokens()) && store.getState() === session) {
        throw new Error('Failed to refresh tokens');
      }
      clearInterval(refreshInterval);
      if (store.getState().accessToken === undefined) return;
      refreshInterval = setInterval(() => {
        if (needsRefresh()) void refreshTokens();
      }, REFRESH_INTERVAL);
    },

    /**
     * The token for a call that leaves now. A phone that has slept may hold one that ended long ago, and one whose clock
     * is slow takes an ended one for good, until the back end has `refused` it.
     */
    async getAccessToken(refused?: string): Promise<string | undefined> {
      refusedToken = refused ?? refusedToken;
      if (needsRefresh()) await refreshTokens();
      return store.getState().accessToken;
    },

    logout(): void {
      clearInterval(refreshInterval);
      refreshPromise = undefined;
      store.setState({}, true);
    },
  };
}

export type AuthStore = ReturnType<typeof createAuthStore>;
