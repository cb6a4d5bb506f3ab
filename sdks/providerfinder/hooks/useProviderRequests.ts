/*
 * Builds the requests about one provider from the finder's state and the member's contract, so
 * that a caller passes nothing but the listed provider. The builders are memoized together and
 * keep their identity until one of the shared values changes, after which all of them use the new
 * values. Details and locations send the same `memberCriteria` that is returned, while
 * affiliations and plans put together smaller criteria of their own.
 */
import { useMemo } from 'react';

import { getMbrUid, ProviderFinder } from '@core/models';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type {
  ListedProvider,
  ProviderAffiliationsRequest,
  ProviderDetailsRequest,
  ProviderLocationsRequest,
  ProviderPlansRequest,
} from '../services/types';
import { useMemberContract } from './useMemberContract';

/** What is asked about one provider, for the member, the plan and the place of the search. */
export function useProviderRequests() {
  const { memberContext, selectedLocation, selectedMemberUid } = useProviderFinderContextOnly().state;
  const { alphaPrefix, networks, selectedContract } = useMemberContract();

  return useMemo(() => {
    const brand = memberContext.brand?.primaryBrand;
    const contractUid = selectedContract?.contractUid;
    // The index is that of the selected member within the selected contract; it is undefined when
    // there is no contract or the member is not in it.
    const memberCriteria = {
      contractUid,
      isFuturePlan: selectedContract?.contractStatus === ProviderFinder.ContractStatus.FUTURE,
      mbrContractIndex: selectedContract?.members.find(({ mbrUid }) => mbrUid === selectedMemberUid)?.mbrContractIndex,
      mbrUid: selectedMemberUid,
    };
    return {
      // The member comes from `getMbrUid` here, not from the selection as in the other requests.
      getAffiliationsRequest: ({ address, id, typeCodes }: ListedProvider): ProviderAffiliationsRequest => ({
        addressId: address.addressId,
        alphaPrefixes: alphaPrefix,
        contractUid: contractUid ?? '',
        location: selectedLocation,
        memberCriteria: { mbrUid: getMbrUid(memberContext) },
        providerId: id,
        providerNetworkIds: networks,
        providerTypeCodes: typeCodes ?? [],
      }),
      getDetailsRequest: (provider: ListedProvider): ProviderDetailsRequest => ({
        params: {
          alphaPrefix: selectedContract?.coverages[0]?.prefixes[0] ?? '',
          location: selectedLocation,
          memberCriteria,
          networks,
          outputFlags: { includeTaxonomy: true },
          searchCriteria: { brandCode: brand, planStateCode: selectedContract?.underwritingState },
        },
        provider: { ...provider },
      }),
      getLocationsRequest: ({ address, id, providerName, typeCodes }: ListedProvider): ProviderLocationsRequest => ({
        address,
        coverageType: selectedContract?.coverages[0]?.coverageTypes[0],
        location: selectedLocation,
        memberCriteria,
        providerId: id,
        providerName,
        providerTypes: typeCodes,
      }),
      // Without a selected member the profile's primary id is sent. An address without a state
      // gives an empty list, not a list holding undefined.
      getPlansRequest: ({ address, id }: ListedProvider): ProviderPlansRequest => ({
        addressId: address.addressId,
        brand,
        memberCriteria: { contractUid, mbrUid: selectedMemberUid ?? memberContext.profile?.primaryId },
        providerId: id,
        stateCodes: address.state ? [address.state] : [],
      }),
      memberCriteria,
    };
  }, [alphaPrefix, memberContext, networks, selectedContract, selectedLocation, selectedMemberUid]);
}
