/*
 * Holds the choice of sort order until the member applies it. It starts from the route's
 * parameters, turns the options into labelled radio items and sends the chosen value back to the
 * results screen with the rest of the search. Leaving without applying discards the choice, since
 * it lives in local state.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ProviderFinder } from '@core/models';

import { ProviderFinderURLConfig } from '../../contract';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

const { SearchSort, TavrinFeatures } = ProviderFinder;

export function useSortBy() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.SORT_BY>>();
  const { content, getIconNode, navigation, styles, webview } = useProviderFinderContext('sortBy');
  const { hasFeatureInSelectedPlan } = useValidatePlanEligibility();
  // Taking `sortOptions` out keeps it from travelling back with the search. If the route brings
  // none, every value of the enum is offered.
  const { sortOptions = Object.values(SearchSort), ...search } = params;
  // Distance is preselected when the search has no order yet.
  const [currentSort, setCurrentSort] = useState<string>(params.sortBy ?? SearchSort.Distance);
  const [showLearnMore, setShowLearnMore] = useState(false);
  // Typed as partial because an option may have no label; a plain string is then shown as it is.
  // Options that are objects bring their own label.
  const labels: Partial<Record<string, string>> = content.sortToLabelMap;

  return {
    content,
    currentSort,
    getIconNode,
    learnMoreUri: hasFeatureInSelectedPlan([TavrinFeatures.MEDICARE_ADVANTAGE])
      ? ProviderFinderURLConfig.PERSONALIZED_MATCH_LEARN_MORE_MEDICARE
      : ProviderFinderURLConfig.PERSONALIZED_MATCH_LEARN_MORE_COMMERCIAL,
    // `sortBy` comes after the spread so that it replaces the earlier order. `popTo` returns to
    // the results screen in the stack instead of pushing a second one.
    onApplyPress: () => navigation.popTo(Screen.SEARCH_RESULTS, { ...search, sortBy: currentSort }),
    onLearnMoreClose: () => setShowLearnMore(false),
    onPersonalizedMatchLearnMorePress: () => setShowLearnMore(true),
    setCurrentSort,
    showLearnMore,
    sortItems: sortOptions.map((option) =>
      typeof option === 'string'
        ? { label: labels[option] ?? option, value: option }
        : { label: option.label, value: option.code },
    ),
    styles,
    webview,
  };
}
