/*
 * Joins the state of the care team screen: the selected member and plan from the finder state, the
 * pressed provider, and the flags for editor and information drawer. The handlers for changing
 * member and plan are borrowed from the landing screen's hooks. The selected provider is kept in
 * two places, the hook and the route params, and counts only while both agree.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';

import { getShortName } from '@core/format';
import type { CareTeamMember } from '@sdks/careteam/contract';
import { useStep } from '@ui';

import { useCareTeamKey } from '../../hooks/useCareTeam';
import { useMembers } from '../../hooks/useMembers';
import { useSelectedProvider } from '../../hooks/useSelectedProvider';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getSelectedPlan } from '../../state';
import { useChangeMember } from '../ReroRaroLanding/useChangeMember';
import { usePlanSelection } from '../ReroRaroLanding/usePlanSelection';

export function useMyCareTeam() {
  const context = useProviderFinderContext('myCareTeam');
  const { navigation, state } = context;
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.MY_CARETEAM>>();
  const { onProviderCardDismiss, onProviderPress, selectedProvider } = useSelectedProvider();
  const members = useMembers();
  const plan = getSelectedPlan(state);
  const [isEditing, setEditing] = useState(false);
  // The list to edit covers the screen, and leads back to the button that opened it.
  const placeRef = useRef<HostInstance>(null);
  // The flag as a string names the step, 'false' for the list and 'true' for the editor, so that
  // opening and closing are each a change of step.
  const pressGuard = useStep(String(isEditing), placeRef);
  const [showInfo, setShowInfo] = useState(false);
  // Until a member has been selected, the primary one of the profile stands in.
  const selectedMemberUid = state.selectedMemberUid ?? state.memberContext.profile?.primaryId;

  // Later entries win over earlier ones of the same name, so the values written out here take
  // precedence over those of the three spreads. The name falls back to the profile when the
  // selected member is not in the list, and the plan name to an empty string when there is no
  // coverage.
  return {
    ...context,
    ...useChangeMember(),
    ...usePlanSelection(),
    careTeamKey: useCareTeamKey(),
    hasPlan: plan !== undefined,
    isEditing,
    memberName: getShortName(members.find(({ userId }) => userId === selectedMemberUid) ?? state.memberContext.profile),
    members,
    onProviderCardDismiss,
    // Writes the id to the route as well as selecting the provider. After pressing provider 12
    // both hold 12 and the details show; once the param names another, `selectedProvider` comes
    // out undefined although the hook may still hold 12.
    onProviderPress(provider: CareTeamMember) {
      navigation.setParams({ providerId: provider.providerId });
      onProviderPress(provider);
    },
    placeRef,
    pressGuard,
    selectedMemberUid,
    selectedPlanName: plan?.coverages[0]?.planName ?? '',
    selectedProvider: selectedProvider?.providerId === params?.providerId ? selectedProvider : undefined,
    setEditing,
    setShowInfo,
    showInfo,
  };
}
