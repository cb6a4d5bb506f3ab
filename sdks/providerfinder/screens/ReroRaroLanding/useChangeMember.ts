/*
 * Holds the two drawers around choosing a member: the list of members, and the notice that the
 * chosen one is not in the selected plan. A choice is first tracked by relationship, then checked
 * against the contracts of that member. Only a match writes selectedMemberUid to the shared state;
 * otherwise the notice opens and the selection stays as it was.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ProviderFinder } from '@core/models';

import type { MemberOption } from '../../hooks/useMembers';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

const { RelationshipCode } = ProviderFinder;
const { ACTIONS } = PROVIDER_FINDER_TAGS;

/**
 * Partial, so a relationship without an entry gives undefined and goes untracked.
 */
const tags: Partial<Record<string, string>> = {
  [RelationshipCode.DEPENDENT]: ACTIONS.SEARCH_CARE_TEAM_SELECT_MEMBER_DEPENDENT_BUTTON,
  [RelationshipCode.SPOUSE]: ACTIONS.SEARCH_CARE_TEAM_SELECT_MEMBER_SPOUSE_BUTTON,
  [RelationshipCode.SUBSCRIBER]: ACTIONS.SEARCH_CARE_TEAM_SELECT_MEMBER_SUBSCRIBER_BUTTON,
};

/** The landing's ways to search for another member of the family. */
export function useChangeMember() {
  const { metrics, setState, state } = useProviderFinderContextOnly();
  const { contractsByMember, initialMemberSelectionRequired, members, selectedPlan } = state;
  // With a single member there is nothing to choose, so the result is false even when a selection
  // is required.
  const initialMemberSelection = initialMemberSelectionRequired && Object.keys(members).length > 1;
  const isLanding = useRoute().name === (Screen.FIND_CARE as string);
  // Read on the first render only. If the members or the requirement change later, the drawer does
  // not open by itself.
  const [showChangeMemberDrawer, setShowChangeMemberDrawer] = useState(isLanding && initialMemberSelection);
  const [showMemberNotInPlanDrawer, setShowMemberNotInPlanDrawer] = useState(false);
  const onMemberNotInPlanDrawerToggle = () => setShowMemberNotInPlanDrawer(!showMemberNotInPlanDrawer);

  return {
    initialMemberSelection,
    onChangeMemberDrawerToggle() {
      // Tracks the opening alone, judged by the state before the toggle.
      if (!showChangeMemberDrawer) metrics.trackAction(ACTIONS.SEARCH_CARE_TEAM_VIEW_ALL_MEMBERS_MENU);
      setShowChangeMemberDrawer(!showChangeMemberDrawer);
    },
    onMemberNotInPlanDrawerToggle,
    onUserChange({ userId }: Pick<MemberOption, 'userId'>) {
      const tag = tags[members[userId]?.relationship ?? ''];
      if (tag) metrics.trackAction(tag);
      // Without a selected plan, or without contracts for the member, this is false and the notice
      // appears.
      const isInPlan = selectedPlan !== undefined && contractsByMember[userId]?.includes(selectedPlan);
      if (isInPlan) setState({ selectedMemberUid: userId });
      else onMemberNotInPlanDrawerToggle();
    },
    showChangeMemberDrawer,
    showMemberNotInPlanDrawer,
  };
}
