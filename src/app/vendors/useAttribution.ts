import { useEffect } from 'react';

import { attribution } from '@platform/vendors';

import type { BusinessContext } from '../business/BusinessContext';

/** Starts the attribution SDK. Its deep-link listener has been in place since the bootstrap. */
export function useAttribution(businessContext: BusinessContext): void {
  useEffect(() => {
    attribution
      .start({ ...businessContext.getAppConfig().appsFlyer })
      .catch((error: unknown) => businessContext.logger.warn('attribution start error', { error }));
  }, [businessContext]);
}
