/*
 * Shows suggested keywords, four at first with a toggle for the rest, or an alert when they could
 * not be loaded. Keywords and failure come in as props; just the expanded state is kept here. A
 * pressed suggestion goes to the parent as plain text.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Accordion, InlineAlert, SearchSuggestions, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';

const SUGGESTED_MAX_LENGTH = 4;

/**
 * The component that asks for the keywords debounces the typed text by this.
 */
export const TYPING_PAUSE = 250;

interface KeywordSuggestionsProps {
  hasFailed: boolean;
  keywords?: string[];
  onSearchSuggestionPress: (keyword: string) => void;
}

export function KeywordSuggestions({ hasFailed, keywords = [], onSearchSuggestionPress }: KeywordSuggestionsProps) {
  const {
    content: { benefitNlpSearch: content },
    metrics,
    styles,
  } = useBenefitsContextOnly();
  // This outlives a change of keywords: a list once expanded stays so for the next letters while
  // the component is mounted.
  const [showAllSuggestions, setShowAll] = useState(false);
  useAnalyticsOnFocus({ tag: BENEFITS_TAGS.STATES.SEARCH });

  function onShowMoreLessPress(expanded: boolean) {
    metrics.trackAction(BENEFITS_TAGS.ACTIONS.BENEFITS_SEARCH_PREDICTIVE_DROPDOWN_MENU_SHOW_MORE);
    setShowAll(expanded);
    Keyboard.dismiss();
  }

  // A failure empties the list even if keywords are passed, so the alert does not stand above old
  // suggestions. Six keywords show four and the toggle; exactly four show no toggle.
  const suggestions = hasFailed ? [] : keywords.map((text) => ({ text }));
  return (
    <View style={styles.benefitsNlpSearchBox.suggestionContainer}>
      {hasFailed && (
        <InlineAlert type="error">
          <Text h5>{content.searchResultKeywordSearchError}</Text>
          <Text bodySmall>{content.searchResultAlertErrorMessage}</Text>
        </InlineAlert>
      )}
      {suggestions.length > 0 && (
        <Text h5 role="heading">
          {content.searchResultHeader}
        </Text>
      )}
      <SearchSuggestions
        onSuggestionPress={({ text }) => onSearchSuggestionPress(text)}
        suggestions={showAllSuggestions ? suggestions : suggestions.slice(0, SUGGESTED_MAX_LENGTH)}
      />
      {suggestions.length > SUGGESTED_MAX_LENGTH && (
        <Accordion
          singleLine
          expanded={showAllSuggestions}
          label={showAllSuggestions ? content.showLess : content.showMore}
          onVisibilityToggle={onShowMoreLessPress}
        />
      )}
    </View>
  );
}
