/*
 * Runs an async effect that fetches eligibilities with retries and resolves them on the business
 * context, and runs again when the service or the context changes. The abort signal both goes to
 * the retries and guards the result, so a superseded run resolves nothing.
 */
import { useCallback } from 'react';

import { useEffectAsync } from '@core/hooks';
import type { Eligibility } from '@core/models';
import { retry } from '@core/utils';

import { CommercialBusinessContext } from '../business';
import { useTavrinContext } from '../state';

interface EligibilitySource {
  getEligibilities(): Promise<Eligibility[]>;
}

/** Hands a commercial member's eligibilities to the business context, whose analytics wait for them. */
export function useEligibilityResolver(benefitsService: EligibilitySource | undefined): void {
  const { businessContext } = useTavrinContext();

  useEffectAsync(
    useCallback(
      async (signal) => {
        // Another line of business, or a service that is not there yet, ends the run without
        // resolving anything.
        if (!benefitsService || !(businessContext instanceof CommercialBusinessContext)) return;
        // Once aborted, the context may be waiting for another member's.
        try {
          const eligibilities = await retry({ maxAttempts: 5, delay: 1000, exponential: true, signal }, () =>
            benefitsService.getEligibilities(),
          );
          if (!signal.aborted) businessContext.resolveEligibilities(eligibilities);
        } catch (error) {
          if (signal.aborted) return;
          // Reached once the retries are used up. The empty list still resolves the context, so
          // whatever waits for it can go on.
          businessContext.logger.error('failed to set eligibilities', { error, remote: true });
          businessContext.resolveEligibilities([]);
        }
      },
      [benefitsService, businessContext],
    ),
  );
}
