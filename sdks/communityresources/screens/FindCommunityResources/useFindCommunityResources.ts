/*
 * Holds the state of the search screen: it loads the categories for the selected ZIP code, filters
 * them by the typed text and supplies the handlers that navigate away. Suggestions are worked out
 * anew on each render from the categories and the text, so there is no second copy to keep in
 * step.
 */
import { useRef, useState } from 'react';

import { formatAddress, matchesSearch } from '@core/format';
import { useAnalyticsOnFocus, useApi } from '@core/hooks';
import type { InputHandle } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS, Screen } from '../../contract';
import { getCategoryLabel } from '../../utils/categories';

export function useFindCommunityResources() {
  const { communityResourcesService, content, getIcon, navigation, state, styles } =
    useCommunityResourcesContext('findCommunityResources');
  const {
    data: categories,
    error,
    updater,
  } = useApi(communityResourcesService.getCategories, [state.selectedLocation.zipCode ?? '']);
  const [searchValue, setSearchValue] = useState('');
  const inputRef = useRef<InputHandle>(null);
  useAnalyticsOnFocus({ tag: COMMUNITY_RESOURCES_TAGS.STATES.SEARCH });

  // The field keeps the raw text, as trimming it there would swallow a space typed before the next
  // word. Matching and searching use the trimmed form: " food " becomes "food".
  const searchTerm = searchValue.trim();
  const matches = (text: string) => matchesSearch(text, searchTerm);
  // If the category's own label matches, its whole list of subcategories is kept; otherwise just
  // the matching ones are. Groups left empty are dropped, so an empty result means that nothing
  // matched or nothing has loaded.
  const suggestions = (categories ?? [])
    .map(({ name, subCategories }) => ({
      data: matches(getCategoryLabel(name, content)) ? subCategories : subCategories.filter(matches),
      title: name,
    }))
    .filter(({ data }) => data.length > 0);

  return {
    categories,
    content,
    getIcon,
    inputRef,
    hasFailed: error !== undefined,
    location: formatAddress(state.selectedLocation),
    onCategoryPress: (categoryName: string) => navigation.navigate(Screen.SEARCH_RESULTS, { categoryName }),
    onRetry: () => void updater(),
    onSearch(term: string) {
      // Submitting a blank field does nothing.
      if (term) navigation.navigate(Screen.SEARCH_RESULTS, { searchTerm: term });
    },
    // Emptying the value brings the category grid back, and the focus lets the user type again at
    // once.
    onSearchAgainPress() {
      setSearchValue('');
      inputRef.current?.focus();
    },
    searchTerm,
    searchValue,
    setSearchValue,
    styles,
    suggestions,
  };
}
