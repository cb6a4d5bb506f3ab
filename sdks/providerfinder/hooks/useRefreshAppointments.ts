import { useCallback } from 'react';

import { resourceCache } from '@core/sdk';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';

/** Has every list of appointments read anew, and the count that the landing goes by. */
export function useRefreshAppointments() {
  const { getAppointments, getAppointmentSummary } = useProviderFinderContextOnly().providerFinderService;
  return useCallback(() => {
    resourceCache(getAppointments).clear();
    resourceCache(getAppointmentSummary).clear();
  }, [getAppointments, getAppointmentSummary]);
}
