/*
 * Gathers what the landing needs: the drawers for member, location and plan, the selected plan's
 * identifiers, and the scroll values that fold the header. The smaller hooks are spread into one
 * result, so their property names must stay distinct or a later one would replace an earlier one.
 */
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useMembers } from '../../hooks/useMembers';
import { SearchResultsNavigationType, useSearchResultsNavigation } from '../../hooks/useSearchResultsNavigation';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { MoreSearchOption } from '../../services/types';
import { getSelectedPlan } from '../../state';
import { useChangeMember } from './useChangeMember';
import { useLocationTypeSelector } from './useLocationTypeSelector';
import { usePlanSelection } from './usePlanSelection';

export function useReroRaroLanding() {
  const { state, styles, testId } = useProviderFinderContext('reroRaroLanding');
  // Further down the member is part of planKey, so the landing does not render without one.
  if (!state.selectedMemberUid) throw new Error('selectedMemberUid is required');
  const plan = getSelectedPlan(state);
  const { navigateToSearchResults } = useSearchResultsNavigation();
  // A ref, because a new value needs no render. It stays 0 until the first scroll event.
  const scrollRoom = useRef(0);
  const scrollY = useSharedValue(0);

  return {
    ...useChangeMember(),
    ...useLocationTypeSelector(),
    ...usePlanSelection(),
    contractUid: plan?.contractUid,
    hasFamily: useMembers().length > 1,
    onMoreOptionPress: (moreSearchOption: MoreSearchOption) =>
      navigateToSearchResults(SearchResultsNavigationType.MORE_SEARCH_OPTION, { moreSearchOption }),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      // Content of 1200 in a viewport of 800 leaves 400 to scroll. It is stored before scrollY,
      // since a change of scrollY sets off the header's fold check, which reads it.
      scrollRoom.current = contentSize.height - layoutMeasurement.height;
      scrollY.set(contentOffset.y);
    },
    /** What the plan offers is read anew for another member or plan. */
    planKey: `${state.selectedMemberUid} ${state.selectedPlan}`,
    prefix: plan?.coverages[0]?.prefixes[0],
    scrollRoom,
    scrollY,
    styles,
    testId,
  };
}
