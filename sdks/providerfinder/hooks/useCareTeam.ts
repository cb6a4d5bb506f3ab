import { useAsyncResource, useAsyncResourceWhen } from '@core/sdk';
import type { CareTeamRecord } from '@sdks/careteam/contract';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { getSelectedPlan } from '../state';

/** Names the care team in view. A component that reads one takes it as its key, so that another is read anew. */
export function useCareTeamKey(): string {
  const { selectedMemberUid, selectedPlan } = useProviderFinderContextOnly().state;
  return `${selectedMemberUid} ${selectedPlan}`;
}

/** The care team of the member whom the finder is about. Whoever reads it waits for it. */
export function useCareTeam(): CareTeamRecord {
  const { benefitsService, careTeamService, state } = useProviderFinderContextOnly();
  const plan = getSelectedPlan(state);
  const [readEligibilities] = useAsyncResourceWhen(!plan, benefitsService.getEligibilities);
  const [readCareTeam] = useAsyncResource(careTeamService.getCareTeam, {
    contractUid: plan?.contractUid ?? readEligibilities()?.[0]?.contractUid,
    mbrUid: state.selectedMemberUid ?? state.memberContext.profile?.primaryId,
  });
  return readCareTeam();
}
