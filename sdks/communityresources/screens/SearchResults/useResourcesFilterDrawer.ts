/*
 * Drives the filter drawer on top of a draft of the chosen filters. Toggling and clearing go
 * through `change`, and only submitting calls `apply`.
 */
import { useAnalyticsOnFocus, type useDraft } from '@core/hooks';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS as TAGS } from '../../contract';

export type FiltersDraft = ReturnType<typeof useDraft<string[]>>;

export function useResourcesFilterDrawer({ apply, change, value }: FiltersDraft) {
  const { content, metrics, styles } = useCommunityResourcesContext('filterResources');
  useAnalyticsOnFocus({ tag: TAGS.STATES.FILTER_RESOURCES_MODAL });

  const isFilterEnabled = (label: string) => value.includes(label);
  // Builds a new array instead of altering `value`: with a and b chosen, toggling a leaves b, and
  // toggling c gives a, b, c.
  const toggleFilter = (label: string) =>
    change(isFilterEnabled(label) ? value.filter((each) => each !== label) : [...value, label]);

  function onSubmitFilters() {
    metrics.trackAction(TAGS.ACTIONS.FILTER_RESOURCES_MODAL_APPLY_FILTER_ICON);
    apply();
  }

  function onClearAllPress() {
    metrics.trackAction(TAGS.ACTIONS.FILTER_RESOURCES_MODAL_CLEAR_ALL_BUTTON);
    // Clearing doesn't call `apply`; that stays with `onSubmitFilters`.
    change([]);
  }

  return { content, isFilterEnabled, onClearAllPress, onSubmitFilters, styles, toggleFilter };
}
