/*
 * Renders a notice above the results with the suggestion that was searched for, a link to similar
 * searches and a link for feedback. State and handlers come from `useSearchCriteriaSuggestions`,
 * which splits the list into the selected suggestion and its alternatives. The link in the notice
 * toggles the list of similar searches, and a choice made there goes straight to the parent's
 * `onSuggestionPress`.
 */
import { View } from 'react-native';

import { ArrowLink, InlineAlert, Link, Text } from '@ui';

import type { Suggestion } from '../../services/types';
import { FreeTextSearchSimilarSearches } from './FreeTextSearchSimilarSearches';
import { useSearchCriteriaSuggestions } from './useSearchCriteriaSuggestions';

interface SearchCriteriaSuggestionsProps {
  /**
   * Replaces the hook's own handler, which navigates to the feedback screen.
   */
  onBetaFeedbackPress?: () => void;
  onSuggestionPress: (suggestion: Suggestion) => void;
  /**
   * The order matters: the first entry is shown as the current search, and the rest are offered as
   * alternatives. With a single entry there is no link to similar searches.
   */
  suggestions: readonly Suggestion[];
}

/** Tells over the results what a question was taken for, and offers what else it may have meant. */
export function SearchCriteriaSuggestions({
  onBetaFeedbackPress,
  onSuggestionPress,
  suggestions,
}: SearchCriteriaSuggestionsProps) {
  // Must stay above the early return, because hooks have to run in the same order on every render.
  const {
    alternativeSuggestions,
    content,
    isFreeTextSearchEnabled,
    isNoticeVisible,
    onFeedbackPress,
    onNoticeDismiss,
    onSimilarSearchesToggle,
    selectedSuggestion,
    showsSimilarSearches,
    styles,
    testId,
  } = useSearchCriteriaSuggestions(suggestions);
  if (suggestions.length === 0 || !isFreeTextSearchEnabled) return null;

  // The similar searches are a sibling of the notice, not its child, so dismissing the notice does
  // not unmount them.
  return (
    <>
      {isNoticeVisible && (
        <InlineAlert accessibleChildren onDismiss={onNoticeDismiss} styles={{ container: styles.margin }}>
          <View style={styles.similarSearch}>
            {selectedSuggestion && (
              <Text bodySmall>
                {content.yourSearch} {selectedSuggestion.text}
              </Text>
            )}
            {alternativeSuggestions.length > 0 && (
              <Link
                label={content.viewSimilarSearches}
                onPress={onSimilarSearchesToggle}
                role="button"
                small
                styles={styles.link}
                testID={testId`viewSimilarSearches`}
              />
            )}
            <ArrowLink
              label={content.betaFeedback}
              onPress={onBetaFeedbackPress ?? onFeedbackPress}
              small
              styles={styles.feedbackLink}
              testID={testId`betaFeedback`}
            />
          </View>
        </InlineAlert>
      )}
      <FreeTextSearchSimilarSearches
        onDismiss={onSimilarSearchesToggle}
        onSuggestionPress={onSuggestionPress}
        suggestions={alternativeSuggestions}
        visible={showsSimilarSearches}
      />
    </>
  );
}
