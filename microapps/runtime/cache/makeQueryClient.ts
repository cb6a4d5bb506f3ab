import { onlineManager, QueryClient } from '@tanstack/react-query';

import { network } from '@platform/network';

import { OFFLINE_STATUS } from '../rpc/networkAwareFetch';
import { getHttpStatus } from './classifyError';

const MAX_RETRIES = 2;
const MAX_RETRY_DELAY = 10_000;

/** The answers of one mounted micro app. Only a call that found no connection is made again by itself. */
export function makeQueryClient(): QueryClient {
  // The library listens to the browser's window, which a phone lacks.
  onlineManager.setEventListener((setOnline) => network.onChange(({ isConnected }) => setOnline(isConnected)));
  return new QueryClient({
    defaultOptions: {
      queries: {
        networkMode: 'offlineFirst',
        refetchOnReconnect: true,
        refetchOnWindowFocus: false,
        retry: (failures, error) => failures < MAX_RETRIES && getHttpStatus(error) === OFFLINE_STATUS,
        retryDelay: (failures) => Math.min(1000 * 2 ** failures, MAX_RETRY_DELAY),
      },
      // Without a connection a mutation fails at once, or its button would be busy until there is one.
      mutations: { networkMode: 'always', retry: false },
    },
  });
}
