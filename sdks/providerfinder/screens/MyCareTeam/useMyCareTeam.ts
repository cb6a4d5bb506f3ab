import { useState } from 'react';

import { useCareTeamKey } from '../../hooks/useCareTeam';
import { useMembers } from '../../hooks/useMembers';
import { useSelectedProvider } from '../../hooks/useSelectedProvider';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getSelectedPlan } from '../../state';
import { useChangeMember } from '../ReroRaroLanding/useChangeMember';
import { usePlanSelection } from '../ReroRaroLanding/usePlanSelection';

export function useMyCareTeam() {
  const context = useProviderFinderContext('myCareTeam');
  const { state } = context;
  const members = useMembers();
  const plan = getSelectedPlan(state);
  const [isEditing, setEditing] = useState(false);
  const [showInfo, setShowInfo] = useState(false);
  const selectedMemberUid = state.selectedMemberUid ?? state.memberContext.profile?.primaryId;

  return {
    ...context,
    ...useChangeMember(),
    ...usePlanSelection(),
    ...useSelectedProvider(),
    careTeamKey: useCareTeamKey(),
    hasPlan: plan !== undefined,
    isEditing,
    memberName:
      members.find(({ userId }) => userId === selectedMemberUid)?.firstName ?? state.memberContext.profile?.firstName,
    members,
    selectedMemberUid,
    selectedPlanName: plan?.coverages[0]?.planName ?? '',
    setEditing,
    setShowInfo,
    showInfo,
  };
}
