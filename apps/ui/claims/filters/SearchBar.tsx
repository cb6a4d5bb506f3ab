/*
 * Draws the search field of the claims list and, on a phone, the button that opens the filters. It
 * holds no text itself: each keystroke goes to the filter hook through setSearchQuery, and the
 * field shows what comes back in filterState. Typing changes that state alone; onSearchSubmit is
 * called by the keyboard's search key or by a press of the magnifier icon.
 */
import { useMetrics } from '@microapps/runtime';
import { IconButton, Text, TextInput } from '@microapps/ui';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { ClaimsFilterHook } from './useClaimsFilter';

interface SearchBarProps {
  /**
   * The bar needs just the setter and the text of the hook, so a caller can pass an object that
   * holds no more than these.
   */
  filterHook: Pick<ClaimsFilterHook, 'setSearchQuery'>;
  filterState: Pick<ClaimsFilterHook['filterState'], 'searchQuery'>;
  isFilterOpen?: boolean;
  /** A phone has no room for the filters, and opens them with a button. */
  onFilterPress?: () => void;
  /**
   * Takes no text, because the query is already in filterState by the time this is called.
   */
  onSearchSubmit: () => void;
}

export function SearchBar({ filterHook, filterState, isFilterOpen, onFilterPress, onSearchSubmit }: SearchBarProps) {
  const { analyticsId, content, isMobile, styles, testId, theme } = useClaimsMicroappContext('searchBar');
  const { trackAction } = useMetrics('searchBar');
  return (
    <View style={styles.container}>
      <Text heading={3} testID={testId`search-label`} variant="titleMedium">
        {content.search}
      </Text>
      <View style={styles.row}>
        <View style={styles.field}>
          <TextInput
            accessibilityLabel={content.searchAccessibilityLabel}
            allowFontScaling
            autoCorrect={false}
            mode="outlined"
            onChangeText={filterHook.setSearchQuery}
            onSubmitEditing={onSearchSubmit}
            outlineColor={theme.colors['Schemes/Outline']}
            placeholder={content.claimNumber}
            returnKeyType="search"
            right={
              <TextInput.Icon
                accessibilityLabel={content.searchButtonAccessibilityLabel}
                icon="magnify"
                onPress={() => {
                  // The metric is not awaited, so the search does not wait for it. It counts
                  // presses of the icon; the keyboard's search key calls onSearchSubmit directly.
                  void trackAction(analyticsId`search-icon-click`);
                  onSearchSubmit();
                }}
                testID={testId`search-icon`}
              />
            }
            testID={testId`search-input`}
            value={filterState.searchQuery}
          />
        </View>
        {isMobile && onFilterPress && (
          <IconButton
            accessibilityLabel={content.filterOptionsButton}
            analytics={analyticsId`filter-button-click`}
            aria-expanded={isFilterOpen}
            icon="filter-outline"
            onPress={onFilterPress}
            selected
            size="md"
            testID={testId`filter-button`}
          />
        )}
      </View>
    </View>
  );
}
