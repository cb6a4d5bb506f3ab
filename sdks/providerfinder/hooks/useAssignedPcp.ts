import { useApi } from '@core/hooks';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { memberCriteriaOf } from '../utils/searchRequests';
import { useSearchParams } from './useSearchParams';

/** Tells whether a provider is the primary doctor of the member whom the search is for. */
export function useAssignedPcp() {
  const { careTeamService } = useProviderFinderContextOnly();
  const { contractUid, mbrUid } = memberCriteriaOf(useSearchParams());
  const { data } = useApi(careTeamService.getCareTeam, [{ contractUid, mbrUid }]);
  return (id: string) => data?.pcp?.providers?.some(({ providerId }) => providerId === id) ?? false;
}
