/*
 * Asks for the office visit costs of the listed doctors and stores the answer in the shared state,
 * from where other code can read it. The request is rebuilt on each render, and the effect sends
 * it when the service or the request record changes. A failure is logged and leaves the stored
 * costs untouched.
 */
import { useEffect, useEffectEvent } from 'react';

import { ProviderFinder } from '@core/models';
import { useSameRecord } from '@core/sdk';
import { consoleLog } from '@core/utils';

import { ProviderFinderFeatures } from '../../contract';
import { useSearchParams } from '../../hooks/useSearchParams';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { OfficeVisitCost, OfficeVisitCostRequest, Provider, SearchRequest } from '../../services/types';
import { hasPcpId, isIndividual } from '../../utils/providerKinds';
import { memberCriteriaOf } from '../../utils/searchRequests';

const { CareType, OfficeVisitCostProviderCategory, SearchScenario } = ProviderFinder;

/**
 * Without a network status or coverages the result is false, so such a provider is left out of the
 * request.
 */
const hasVisitCost = ({ categoryCode, networkStatus }: Provider) =>
  isIndividual({ categoryCode }) && Boolean(networkStatus?.coverages?.includes(CareType.MEDICAL));

const toPricedProvider = (provider: Provider) => ({
  addressId: provider.address.addressId,
  pcpIndicator: hasPcpId(provider) ? OfficeVisitCostProviderCategory.PCP : OfficeVisitCostProviderCategory.Specialist,
  pdtKey: provider.pdtKey,
  providerId: provider.id,
});

/** Looks up what an office visit costs at each doctor on the list. Nobody waits for it. */
export function useOfficeVisitCost(search: SearchRequest, providers: readonly Provider[]): void {
  const { features, providerFinderService, setState, state } = useProviderFinderContextOnly();
  const params = useSearchParams();
  const { location, scenario } = search;
  // Both conditions are needed. If either fails, the provider list below is empty and no request
  // is sent.
  const isPriced =
    scenario === SearchScenario.SPECIALTY && features.isEnabled(ProviderFinderFeatures.CARE_COST_TRANSPARENCY);
  const { contractUid, mbrContractIndex, mbrUid } = memberCriteriaOf(params);
  // The effect depends on this record, so its identity decides when costs are looked up again. A
  // fresh object on every render would send a request every time.
  const request: OfficeVisitCostRequest = useSameRecord({
    isFuturePlan: false,
    location: { state: location?.state },
    memberCriteria: { contractUid, mbrContractIndex, mbrUid },
    providerList: isPriced ? providers.filter(hasVisitCost).map(toPricedProvider) : [],
    serviceName: state.selectedCareAndCostServiceName,
  });

  /** The costs of those who are picked for a comparison outlive their page of the list. */
  const keep = useEffectEvent((answer: OfficeVisitCost) =>
    setState(({ compareProviders, officeVisitCostResponse: before }) => {
      const listed = answer.providerList ?? [];
      // Takes over earlier entries that are picked for comparison and missing from the new answer.
      // With B, C and D stored, C picked and A and B answered, the result is A, B, C: B comes from
      // the new answer and D is dropped.
      const picked = before?.providerList?.filter(
        ({ providerId }) =>
          compareProviders.some(({ id }) => id === providerId) &&
          !listed.some((entry) => entry.providerId === providerId),
      );
      return { officeVisitCostResponse: { ...answer, providerList: [...listed, ...(picked ?? [])] } };
    }),
  );

  useEffect(() => {
    // Nothing to price means no call, and the costs stored before stay in place.
    if (!request.providerList?.length) return undefined;
    let isCancelled = false;
    providerFinderService.getSpecialtyProviderOfficeVisitCost(request).then(
      (answer) => {
        if (!isCancelled) keep(answer);
      },
      (error: unknown) => {
        if (!isCancelled) consoleLog.error('Error getting office visit cost', error);
      },
    );
    // The request itself runs on; the flag only keeps an outdated answer or error from being used.
    return () => {
      isCancelled = true;
    };
  }, [providerFinderService, request]);
}
