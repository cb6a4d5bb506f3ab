import type { ClaimType } from '@models/lib/claims';
import { useEffect, useState } from 'react';

import { type ClaimFilterType, getClaimTypeFromFilter, isValidClaimFilterType } from '../claim/claimFilterType';
import { useClaimsNavigation, useClaimsParams } from '../navigation';

export interface OpenRequest {
  /** Differs for each link, so that a later one starts the list anew. */
  id: number;
  claimNumber?: string;
  claimType?: ClaimType;
  filterType?: ClaimFilterType;
}

/** The claim type and the claim that the last link asked for. Scroll requests come the same way, and change nothing. */
export function useOpenRequest(): OpenRequest {
  const { ClaimsID, claimId = ClaimsID, type } = useClaimsParams<'ClaimsSummary'>() ?? {};
  const filterType = isValidClaimFilterType(type) ? type : undefined;
  const navigation = useClaimsNavigation<'ClaimsSummary'>();

  const toRequest = (id: number): OpenRequest => ({
    id,
    claimNumber: claimId,
    claimType: filterType && getClaimTypeFromFilter(filterType),
    filterType,
  });
  const [last, setLast] = useState({ claimId, filterType, request: toRequest(0) });
  if (claimId !== last.claimId || filterType !== last.filterType) {
    const isNew = (claimId && claimId !== last.claimId) || (filterType && filterType !== last.filterType);
    setLast({ claimId, filterType, request: isNew ? toRequest(last.request.id + 1) : last.request });
  }

  // Once read, it makes room for another link to the same claim.
  useEffect(() => {
    if (claimId) navigation.setParams({ ClaimsID: undefined, claimId: undefined });
  }, [claimId, navigation]);

  return last.request;
}
