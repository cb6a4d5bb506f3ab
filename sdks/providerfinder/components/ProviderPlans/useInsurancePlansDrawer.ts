/*
 * Starts loading the plans as soon as the drawer's component mounts and reports them to the
 * comparison, if there is one.
 */
import { use, useEffect } from 'react';

import { preloadResource, useSameRecord, waitForAsyncResource } from '@core/sdk';
import { consoleLog } from '@core/utils';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderPlansRequest } from '../../services/types';
import { CompareProvidersContext } from '../Compare/CompareProvidersContext';
import { usePlansRequest } from './useProviderPlans';

/** Loads the plans before the drawer is opened, so that a comparison knows those of both providers. */
export function useInsurancePlansDrawer({ insurancePlansRequest }: { insurancePlansRequest: ProviderPlansRequest }) {
  const { content, providerFinderService, styles, theme } = useProviderFinderContext('insurancePlansDrawer');
  const comparison = use(CompareProvidersContext);
  const { getProviderPlans } = providerFinderService;
  // `usePlansRequest` builds a new object on each render. Without a stable one, the effect would
  // run again after each of them.
  const request = useSameRecord(usePlansRequest(insurancePlansRequest));

  useEffect(() => {
    let isWanted = true;
    waitForAsyncResource(preloadResource(getProviderPlans, request))
      .then(({ insurancePlanCategories }) => {
        // Outside a comparison the plans are still loaded, but nobody is told.
        if (isWanted)
          comparison?.onPlansLoad({ providerId: request.providerId, providerPlans: insurancePlanCategories });
      })
      .catch(consoleLog.warn);
    // A late answer for an earlier request, or after unmounting, must not reach the comparison.
    return () => {
      isWanted = false;
    };
  }, [comparison, getProviderPlans, request]);

  return { content, styles, theme };
}
