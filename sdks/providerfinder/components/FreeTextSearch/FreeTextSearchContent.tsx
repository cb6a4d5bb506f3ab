/*
 * Chooses what to show below the free text field: an example, a loading indicator, an error or
 * suggestions. The caller owns the query and the state of the search; only the visibility of the
 * examples drawer is kept here.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ArrowLink, InlineAlert, LoadingIndicator, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchLocation, Suggestion } from '../../services/types';
import { FreeTextSearchMoreExamples } from './FreeTextSearchMoreExamples';
import { FreeTextSearchSuggestions } from './FreeTextSearchSuggestions';

interface FreeTextSearchContentProps {
  freeTextError?: string;
  loadingSearch: boolean;
  onSuggestionPress: (suggestion: Suggestion, place?: SearchLocation) => void;
  query: string;
}

/** What stands under the search field while the member puts a question in their own words. */
export function FreeTextSearchContent({
  freeTextError,
  loadingSearch,
  onSuggestionPress,
  query,
}: FreeTextSearchContentProps) {
  const { content, styles, testId, theme } = useProviderFinderContext('freeTextSearchContent');
  const [showsExamples, setShowsExamples] = useState(false);

  // The order of the checks matters. An empty query comes first, so clearing the field brings back
  // the example even while a search is loading or an error is set. A query of spaces only counts
  // as empty, because it is trimmed for the check. Loading then hides an earlier error.
  function renderBody() {
    if (query.trim() === '') {
      return (
        <View style={styles.helpContainer}>
          <Text bodySmall>
            <Text style={styles.boldText}>{content.searchExample}</Text>
            {` “${content.exampleSearchText}”`}
          </Text>
          <ArrowLink
            label={content.moreExamples}
            onPress={() => setShowsExamples(true)}
            role="button"
            styles={styles.moreExamplesLink}
            testID={testId`moreExamples`}
          />
        </View>
      );
    }
    if (loadingSearch) return <LoadingIndicator size="large" />;
    if (freeTextError) return <InlineAlert type="error">{freeTextError}</InlineAlert>;
    return (
      <theme.errorBoundary.screen>
        <FreeTextSearchSuggestions onSuggestionPress={onSuggestionPress} query={query} />
      </theme.errorBoundary.screen>
    );
  }

  // The examples drawer stands outside renderBody, so it stays mounted when the body changes from
  // one state to another.
  return (
    <View style={styles.container}>
      {renderBody()}
      <FreeTextSearchMoreExamples isVisible={showsExamples} onRequestClose={() => setShowsExamples(false)} />
    </View>
  );
}
