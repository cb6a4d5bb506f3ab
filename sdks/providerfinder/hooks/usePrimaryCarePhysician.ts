import { useState } from 'react';

import { useAsyncResource } from '@core/sdk';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { PcpDetailsRequest, Provider, ProviderPcpInfoRequest } from '../services/types';
import { useSearchParams } from './useSearchParams';

type PcpProvider = Pick<Provider, 'address' | 'id'>;

/** What is asked before a change of doctor. Whoever asks the same finds the answer. */
export function usePcpRequests({ address, id }: PcpProvider): [PcpDetailsRequest, ProviderPcpInfoRequest] {
  const { selectedMemberUid: mbrUid, selectedPlan } = useSearchParams();
  const request = { defaultContractUid: selectedPlan?.contractUid, mbrUid };
  return [request, { ...request, addressId: address.addressId, providerId: id }];
}

/**
 * The doctors that the family has, and the ids under which this one can be chosen. They stay as first read: a change
 * empties the cache, and whether it went through must not depend on reading them anew.
 */
export function usePrimaryCarePhysician({ provider }: { provider: PcpProvider }) {
  const { providerFinderService } = useProviderFinderContextOnly();
  const [detailsRequest, infoRequest] = usePcpRequests(provider);
  const [readDetails] = useAsyncResource(providerFinderService.getPrimaryCarePhysicianDetails, detailsRequest);
  const [readInfo] = useAsyncResource(providerFinderService.getProviderPrimaryCarePhysicianInfo, infoRequest);
  const [found] = useState(() => ({ memberPcpDetails: readDetails(), providerPcpInfoList: readInfo().pcpInfos }));
  return found;
}
