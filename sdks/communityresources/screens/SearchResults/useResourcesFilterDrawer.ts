import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS as TAGS } from '../../contract';

export interface FilterSelectionProps {
  initialFilters: string[];
  onSubmitPress: (filters: string[]) => void;
}

export function useResourcesFilterDrawer({ initialFilters, onSubmitPress }: FilterSelectionProps) {
  const { content, metrics, styles } = useCommunityResourcesContext('filterResources');
  const [pending, setPending] = useState(initialFilters);
  useAnalyticsOnFocus({ tag: TAGS.STATES.FILTER_RESOURCES_MODAL });

  const isFilterEnabled = (label: string) => pending.includes(label);
  const toggleFilter = (label: string) =>
    setPending(isFilterEnabled(label) ? pending.filter((each) => each !== label) : [...pending, label]);

  function onSubmitFilters() {
    metrics.trackAction(TAGS.ACTIONS.FILTER_RESOURCES_MODAL_APPLY_FILTER_ICON);
    onSubmitPress(pending);
  }

  function onClearAllPress() {
    metrics.trackAction(TAGS.ACTIONS.FILTER_RESOURCES_MODAL_CLEAR_ALL_BUTTON);
    setPending([]);
  }

  return { content, isFilterEnabled, onClearAllPress, onSubmitFilters, styles, toggleFilter };
}
