import { useState } from 'react';

import { getFullName } from '@core/format';
import { useAction } from '@core/hooks';

import { useMembers } from '../../hooks/useMembers';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { getSelectedPlan } from '../../state';
import { PROVIDER_FINDER_TAGS } from '../../tags';

export function useAddCareTeamButton({ provider }: { provider: ProviderDetails }) {
  const context = useProviderFinderContext('addCareTeamButton');
  const { careTeamService, logger, metrics, navigation, setState, state } = context;
  const [selectedCareTeamMember, setSelectedCareTeamMember] = useState<string>();
  const [showAddCareTeamDrawer, setShowAddCareTeamDrawer] = useState(false);
  const [showCareTeamConfirmation, setShowCareTeamConfirmation] = useState(false);
  const [addedFor, setAddedFor] = useState<{ name: string; value: string }>();
  const members = useMembers()
    .filter(({ isDisabled }) => !isDisabled)
    .map((one) => ({ label: getFullName(one), name: getFullName(one), value: one.userId }));
  const member = members.find(({ value }) => value === (selectedCareTeamMember ?? state.selectedMemberUid));

  const addition = useAction(
    async (one: { name: string; value: string }) => {
      const { nationalProviderIds, specialty, typeCodes, ...careTeam } = provider;
      await careTeamService.addCareTeamProvider({
        careTeam: {
          ...careTeam,
          nationalProviderId: nationalProviderIds?.[0],
          specialties: specialty?.specialtyCategories,
          typeCodes,
        },
        contractUid: getSelectedPlan(state)?.contractUid,
        mbrUid: one.value,
      });
      close();
      setAddedFor(one);
    },
    (error) => logger.warn('Could not add a provider to the care team', { error }),
  );

  function close() {
    setShowCareTeamConfirmation(false);
    setShowAddCareTeamDrawer(false);
  }

  return {
    ...context,
    /** Whose care team the provider has just joined. */
    addedFor: addedFor?.name,
    hasFailed: addition.error !== undefined,
    isAdding: addition.loading,
    member,
    members,
    onButtonPress() {
      metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.PROVIDER_DETAILS_ADD_TO_CARE_TEAM);
      setAddedFor(undefined);
      setShowAddCareTeamDrawer(true);
    },
    onCareTeamPress() {
      setState({ selectedMemberUid: addedFor?.value });
      navigation.navigate(Screen.MY_CARETEAM, undefined, { pop: true });
    },
    onClose() {
      addition.dismissError();
      close();
    },
    onDrawerButtonPress() {
      if (showCareTeamConfirmation && member) void addition.run(member);
      else setShowCareTeamConfirmation(true);
    },
    setSelectedCareTeamMember,
    showAddCareTeamDrawer,
    showCareTeamConfirmation,
  };
}
