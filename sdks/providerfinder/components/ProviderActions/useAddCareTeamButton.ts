/*
 * Holds the state and the steps for adding a provider to the care team of one covered member. The
 * button opens the drawer, the first press there asks for confirmation, and the second sends the
 * request. Success closes the drawer and records who was added, which brings up the notice;
 * failure leaves the drawer open with its error.
 */
import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';

import { namesAmong } from '@core/format';
import { useAction, useApi } from '@core/hooks';
import { useAccessibility } from '@ui';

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
  const { setAccessibilityFocus } = useAccessibility();
  const addedRef = useRef<HostInstance>(null);
  const [addedFor, setAddedFor] = useState<{ name: string; value: string }>();
  const covered = useMembers().filter(({ isDisabled }) => !isDisabled);
  const nameOf = namesAmong(covered);
  const members = covered.map((one) => ({ label: nameOf(one), name: nameOf(one), value: one.userId }));
  const contractUid = getSelectedPlan(state)?.contractUid;
  // Asks for the team of the member selected in the finder, not of the one picked in the drawer.
  const { data: team } = useApi(careTeamService.getCareTeam, [{ contractUid, mbrUid: state.selectedMemberUid }]);
  // A fresh addition counts at once, without waiting for the team to be read again. Until the team
  // has loaded, both lists are empty and the provider counts as not in it.
  const isInCareTeam =
    addedFor !== undefined ||
    [...(team?.careTeam ?? []), ...(team?.pcp?.providers ?? [])].some(({ providerId }) => providerId === provider.id);
  // Starts with the finder's selected member until another is picked. It is undefined when that
  // member is disabled, and then nothing can be sent.
  const member = members.find(({ value }) => value === (selectedCareTeamMember ?? state.selectedMemberUid));

  const addition = useAction(
    async (one: { name: string; value: string }) => {
      // These three are taken out because the request names or shapes them differently; the rest
      // passes as it is. Of several `nationalProviderIds` only the first is sent.
      const { nationalProviderIds, specialty, typeCodes, ...careTeam } = provider;
      await careTeamService.addCareTeamProvider({
        careTeam: {
          ...careTeam,
          nationalProviderId: nationalProviderIds?.[0],
          specialties: specialty?.specialtyCategories,
          typeCodes,
        },
        contractUid,
        mbrUid: one.value,
      });
      // Runs only once the request has succeeded. The drawer closes before the focus moves, so the
      // notice that takes it isn't behind an open drawer.
      close();
      setAddedFor(one);
      setAccessibilityFocus(addedRef);
    },
    (error) => logger.warn('Could not add a provider to the care team', { error }),
  );

  // Resets the question, so the next opening begins with the choice of a member. The member picked
  // last stays picked.
  function close() {
    setShowCareTeamConfirmation(false);
    setShowAddCareTeamDrawer(false);
  }

  return {
    ...context,
    /** Whose care team the provider has just joined. */
    addedFor: addedFor?.name,
    addedRef,
    /** Whoever adds a provider for one of the family may want them for the next, too. */
    canAdd: !isInCareTeam || members.length > 1,
    hasFailed: addition.error !== undefined,
    isAdding: addition.loading,
    /** Then the button serves only the others, and is drawn less loudly. */
    isInCareTeam,
    member,
    members,
    onButtonPress() {
      metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.PROVIDER_DETAILS_ADD_TO_CARE_TEAM);
      // Removes the last notice and lets `isInCareTeam` depend on the fetched team again.
      setAddedFor(undefined);
      setShowAddCareTeamDrawer(true);
    },
    onCareTeamPress() {
      // Selects the person just added before leaving, so the whole finder, not only this button,
      // now stands on that member.
      setState({ selectedMemberUid: addedFor?.value });
      navigation.navigate(Screen.MY_CARETEAM, undefined, { pop: true });
    },
    onClose() {
      addition.dismissError();
      close();
    },
    // The same button serves two steps: the first press only shows the question, and a later one
    // sends, provided there is a member.
    onDrawerButtonPress() {
      if (showCareTeamConfirmation && member) void addition.run(member);
      else setShowCareTeamConfirmation(true);
    },
    setSelectedCareTeamMember,
    showAddCareTeamDrawer,
    showCareTeamConfirmation,
  };
}
