import { useApi } from '@core/hooks';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { memberCriteriaOf } from '../utils/searchRequests';
import { useSearchParams } from './useSearchParams';

/** Tells whether a provider is the primary doctor of the member whom the search is for. */
export function useAssignedPcp() {
  const { careTeamService } = useProviderFinderContextOnly();
  const { contractUid, mbrUid } = memberCriteriaOf(useSearchParams());
  const { data, loading } = useApi(careTeamService.getCareTeam, [{ contractUid, mbrUid }]);
  // Until the answer is there, it may be the doctor of whoever was chosen before.
  const providers = loading ? [] : data?.pcp?.providers;
  return (id: string) => providers?.some(({ providerId }) => providerId === id) ?? false;
}
