/*
 * Decides whether an answer has disclaimers to link to and opens their screen.
 */
import { useState } from 'react';

import { useIsSearchResultsScreen } from '../../hooks/useIsSearchResultsScreen';
import { type DisclaimerInputs, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { useGetDisclaimers } from './useGetDisclaimers';

export function useDisclaimerLink(inputs: DisclaimerInputs) {
  const context = useProviderFinderContext('disclaimerLink');
  const isSearchResultsScreen = useIsSearchResultsScreen();
  const { disclaimers } = useGetDisclaimers(inputs);
  // Starts as true, so the link shows when no preview is there to report on it.
  const [overrideLinkVisibility, setOverrideLinkVisibility] = useState(true);

  return {
    ...context,
    isVisible: Object.values(disclaimers).some((ids) => ids.length > 0),
    onLinkPress() {
      if (isSearchResultsScreen) {
        context.metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.SEARCH_RESULTS_VIEW_DISCLAIMER_LINK);
      }
      // The same inputs go along, but viewPartial is forced to false so the screen shows the full
      // texts. Tracking happens only on the search results screen.
      context.navigation.navigate(Screen.DISCLAIMER, { ...inputs, viewPartial: false });
    },
    overrideLinkVisibility,
    setOverrideLinkVisibility,
  };
}
