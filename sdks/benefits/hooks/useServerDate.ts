import { DateTime } from 'luxon';

import { useBenefitsContextOnly } from '../BenefitsContext';

/** Today by the server's clock, or by the device's where that is not known. */
export function useServerDate(): DateTime {
  const { serverTimestamp } = useBenefitsContextOnly().state;
  return serverTimestamp ? DateTime.fromISO(serverTimestamp) : DateTime.now();
}
