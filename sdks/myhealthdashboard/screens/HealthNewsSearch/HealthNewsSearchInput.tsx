/*
 * Keeps the text of the search field in state and opens the results with it on submit.
 */
import { useState } from 'react';

import { Icon } from '@core/models';
import { SearchInput } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/** Nothing is searched while the member types. */
export function HealthNewsSearchInput({ initialQuery = '' }: { initialQuery?: string }) {
  const { content, getIconNode, navigation, styles, testId } = useMyHealthDashboardContext('healthNewsSearchInput');
  // `initialQuery` sets only the first value; a later change of the prop does not alter the field.
  const [query, setQuery] = useState(initialQuery);

  // The icon that clears the field is there only while it holds text.
  return (
    <SearchInput
      accessoryEnd={query ? getIconNode(Icon.CANCEL) : undefined}
      accessoryEndAccessibilityLabel={content.clear}
      onAccessoryEndPress={() => setQuery('')}
      onChangeText={setQuery}
      onSubmitEditing={({ nativeEvent }) =>
        navigation.navigate(Screen.HEALTH_NEWS_SEARCH_RESULTS, { query: nativeEvent.text })
      }
      placeholder={content.placeholder}
      styles={styles}
      testID={testId('searchInput')}
      value={query}
    />
  );
}
