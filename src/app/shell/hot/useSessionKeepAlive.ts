/*
 * Refreshes the session token at the configured interval while the calling component is mounted. A
 * failed refresh is only logged as a warning.
 */
import { useInterval } from '@core/hooks';

import { useTavrinContext } from '../../state';

export function useSessionKeepAlive(): void {
  const { businessContext } = useTavrinContext();

  useInterval(() => {
    businessContext
      .getSessionKeepAliveService()
      .refreshSessionToken()
      .catch((error: unknown) => businessContext.logger.warn('failed to keep the session alive', { error }));
  }, businessContext.getAppConfig().keepAliveInterval);
}
