import { readOr, useAsyncResource } from '@core/sdk';

import { useClaimsContextOnly } from '../ClaimsContext';
import type { MemberDemographics } from '../services/types';

/** Nothing when they can't be read: the member then types what would have been filled in. */
export function useOptionalDemographics(): MemberDemographics | undefined {
  const [read] = useAsyncResource(useClaimsContextOnly().claimsService.getMemberDemographics);
  return readOr(read, undefined);
}

export function useMemberDemographics(): MemberDemographics {
  const [read] = useAsyncResource(useClaimsContextOnly().claimsService.getMemberDemographics);
  return read();
}
