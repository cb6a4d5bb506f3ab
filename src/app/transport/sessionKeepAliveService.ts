import type { ServiceProvider } from '@core/service';

import { GET_OKTA_SESSION_TOKEN } from './endpoints';

export interface SessionKeepAliveService {
  refreshSessionToken(): Promise<void>;
}

export function sessionKeepAliveService(serviceProvider: ServiceProvider): SessionKeepAliveService {
  return {
    async refreshSessionToken() {
      // The session handler renews the session from the answer.
      await serviceProvider.callService(GET_OKTA_SESSION_TOKEN);
    },
  };
}
