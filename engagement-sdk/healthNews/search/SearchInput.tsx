/*
 * Draws the search field with its search and clear buttons. It holds no text itself: the parent
 * owns `query` and must store what `onQueryChanged` reports, or the field won't show what was
 * typed.
 */
import { Icon, IconNames } from '@components';
import { View } from 'react-native';

import { NativeTextInput } from '@platform/text';
import { Touchable } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { colorNames } from '../../styles';

interface SearchInputProps {
  onQueryChanged: (query: string) => void;
  onSearch: () => void;
  onSearchDelete?: () => void;
  query: string;
}

export function SearchInput({ onQueryChanged, onSearch, onSearchDelete, query }: SearchInputProps) {
  const { common, healthNews } = useContent();
  const { clearSearch, exploreSearch } = healthNews.healthNews;
  const styles = useStyles().healthNews.card;
  const clear = () => {
    // Runs before the text is emptied, so the parent's handler can still read the old query.
    onSearchDelete?.();
    onQueryChanged('');
  };

  // The search button is disabled for blank text, but the keyboard's submit calls `onSearch`
  // regardless, so callers must check the query themselves. The clear button tests the untrimmed
  // text, so that mere spaces can be cleared too.
  return (
    <View style={styles.searchContainer}>
      <Touchable
        accessibilityLabel={common.search}
        disabled={!query.trim()}
        hitSlop={2}
        onPress={onSearch}
        style={styles.searchButton}
      >
        <Icon name={IconNames.SEARCH} size={20} style={styles.searchIcon} />
      </Touchable>
      <NativeTextInput
        accessibilityLabel={exploreSearch}
        enterKeyHint="search"
        onChangeText={onQueryChanged}
        onSubmitEditing={onSearch}
        placeholder={exploreSearch}
        placeholderTextColor={colorNames.graniteGray}
        style={styles.searchInput}
        testID="healthNews.searchInput"
        value={query}
      />
      {query ? (
        <Touchable accessibilityLabel={clearSearch} hitSlop={2} onPress={clear} style={styles.searchButton}>
          <Icon name={IconNames.CANCEL} size={20} style={styles.clearIcon} />
        </Touchable>
      ) : null}
    </View>
  );
}
