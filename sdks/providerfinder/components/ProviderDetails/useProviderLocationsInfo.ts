/*
 * Requests a provider's locations and merges the answer with the details already at hand, so that
 * callers have usable values at once and fuller ones later. A failed request is only logged, and
 * the returned object keeps its shape.
 */
import { useEffect } from 'react';

import { useApi } from '@core/hooks';
import { consoleLog } from '@core/utils';

import { ProviderFinderFeatures } from '../../contract';
import { useProviderRequests } from '../../hooks/useProviderRequests';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';

/** What a provider's other locations add to their details, which do not wait for it. */
export function useProviderLocationsInfo(details: ProviderDetails) {
  const { features, providerFinderService } = useProviderFinderContextOnly();
  const { getLocationsRequest } = useProviderRequests();
  const request = getLocationsRequest(details);
  const { data, error } = useApi(providerFinderService.getProviderLocations, [request]);

  useEffect(() => {
    if (error) consoleLog.warn('Error fetching provider locations', error);
  }, [error]);

  const first = data?.providerLocations[0];
  // An error counts as no known locations, which also turns `hasOtherLocations` and `isAccessible`
  // false.
  const known = error ? [] : (data?.providerLocations ?? []);
  // With the feature on, services come from the details and need no answer; with it off they stay
  // empty until the first location is there.
  const services = features.isEnabled(ProviderFinderFeatures.PROVIDER_DETAIL_V2)
    ? [...(details.officeServicesCodes ?? []), ...(details.visionServiceCodes ?? [])]
    : [...(first?.officeServices ?? []), ...(first?.visionServices ?? [])];

  // One known location does not count as another, two do.
  return {
    hasOtherLocations: known.length > 1,
    isAccessible:
      known.find(({ address }) => address.addressId === details.address.addressId)?.address.accessible ?? false,
    officeHours: details.officeHours?.length ? details.officeHours : (first?.officeHours ?? []),
    open24Hours: data ? (first?.open24Hours ?? false) : details.open24Hours,
    request,
    services: services.map(({ name }) => name).filter(Boolean),
  };
}

export type ProviderLocationsInfo = ReturnType<typeof useProviderLocationsInfo>;
