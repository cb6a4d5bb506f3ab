/*
 * Supplies `SearchCriteriaSuggestions` with its content, flags and handlers. Whether the notice
 * shows is part of the shared provider finder state, while the toggle for similar searches is
 * local and starts closed with each mount.
 */
import { useState } from 'react';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Suggestion } from '../../services/types';

/** The first suggestion is the one that was searched for. */
export function useSearchCriteriaSuggestions([selectedSuggestion, ...alternativeSuggestions]: readonly Suggestion[]) {
  const { content, getIconNode, navigation, setState, state, styles, testId } =
    useProviderFinderContext('searchCriteriaSuggestions');
  const [showsSimilarSearches, setShowsSimilarSearches] = useState(false);

  return {
    alternativeSuggestions,
    content,
    getIconNode,
    isFreeTextSearchEnabled: state.isFreeTextSearchEnabled,
    isNoticeVisible: state.showFreeTextSearchNotice,
    onFeedbackPress: () => navigation.navigate(Screen.FREE_TEXT_SEARCH_FEEDBACK),
    onNoticeDismiss: () => setState({ showFreeTextSearchNotice: false }),
    onSimilarSearchesToggle: () => setShowsSimilarSearches(!showsSimilarSearches),
    selectedSuggestion,
    showsSimilarSearches,
    styles,
    testId,
  };
}
