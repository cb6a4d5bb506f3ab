/*
 * Draws the search screen: a header with the search field and the member's location, and below it
 * a body picked from the state of the hook. Typing changes the hook's search value, which
 * re-renders the body from the loaded categories. Submitting the text, pressing a suggestion or
 * choosing a category leaves through the hook's handlers, which navigate to the results screen.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { InlineAlert, InputScroll, Link, LoadingIndicator, SearchInput, Text } from '@ui';

import { BrandImage } from '../../components/BrandImage';
import { CommunityResourcesImageAsset as Asset } from '../../contract';
import { CategoryGrid } from './CategoryGrid';
import { PredictiveSearchResult } from './PredictiveSearchResult';
import { useFindCommunityResources } from './useFindCommunityResources';

export function FindCommunityResources() {
  const {
    categories,
    content,
    getIcon,
    hasFailed,
    inputRef,
    location,
    onCategoryPress,
    onRetry,
    onSearch,
    onSearchAgainPress,
    searchTerm,
    searchValue,
    setSearchValue,
    styles,
    suggestions,
  } = useFindCommunityResources();

  // The order of the checks matters. A failed load wins over whatever was typed, so the retry link
  // stays in reach.
  function renderBody() {
    if (hasFailed) {
      return (
        <InlineAlert type="error">
          <Text h5>{content.errorTitle}</Text>
          <Text>{content.errorMessage}</Text>
          <Link role="button" label={content.retry} onPress={onRetry} />
        </InlineAlert>
      );
    }
    // This has to come before the search check: the hook gives an empty suggestion list while
    // categories are missing, which would otherwise read as a search without results.
    if (!categories) return <LoadingIndicator size="large" />;
    // The term is trimmed, so a field holding nothing but spaces still shows the grid.
    if (!searchTerm) return <CategoryGrid categories={categories} onPress={onCategoryPress} />;
    // The two handlers differ in kind: an item is searched for as text, while "view all" opens the
    // category by its name.
    return (
      <PredictiveSearchResult
        onItemPress={onSearch}
        onSearchAgainPress={onSearchAgainPress}
        onViewAllPress={onCategoryPress}
        predictiveSearchResults={suggestions}
        searchValue={searchTerm}
      />
    );
  }

  return (
    <View style={styles.container}>
      <View style={styles.header}>
        <BrandImage asset={Asset.COMMUNITY_RESOURCES_SEARCH_BACKGROUND} />
        <View style={styles.searchInput}>
          <SearchInput
            accessibilityLabel={content.placeholder}
            onChangeText={setSearchValue}
            onSubmitEditing={() => onSearch(searchTerm)}
            placeholder={content.placeholder}
            ref={inputRef}
            value={searchValue}
          />
          <View style={styles.rightContainer}>
            {getIcon(Icon.MARKER, { style: styles.markerIcon })}
            <Text bodySmall style={styles.location}>
              {location}
            </Text>
          </View>
        </View>
      </View>
      {/* What another search finds begins at its top. */}
      <InputScroll contentContainerStyle={styles.content} key={searchTerm}>
        {renderBody()}
      </InputScroll>
    </View>
  );
}
