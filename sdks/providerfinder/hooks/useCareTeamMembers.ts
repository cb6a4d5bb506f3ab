/*
 * Extends the finder context with what a short care team list needs, waiting for the care team to
 * be read.
 */
import { getShortName } from '@core/format';

import { useProviderFinderContext } from '../ProviderFinderContext';
import { useCareTeam } from './useCareTeam';

const SHOWN_MEMBERS = 3;

/** The first of a care team, primary doctors before everyone else. */
export function useCareTeamMembers() {
  const context = useProviderFinderContext('careTeamMembers');
  const { memberContext, members, selectedMemberUid = '' } = context.state;
  const { careTeam = [], pcp } = useCareTeam();
  // The cut comes after the joining, so two primary doctors and four others give both doctors and
  // one other.
  return {
    ...context,
    careTeamMembers: [...(pcp?.providers ?? []), ...careTeam].slice(0, SHOWN_MEMBERS),
    memberName: getShortName(members[selectedMemberUid] ?? memberContext.profile),
    pcpEligible: pcp?.hasPCPFeature ?? false,
  };
}
