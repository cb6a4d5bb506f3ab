/*
 * Lists what matches the typed text, grouped under category headings, or offers a full search when
 * nothing matches. The groups arrive already filtered, so this component just lays them out and
 * hands presses back to its caller.
 */
import { View } from 'react-native';

import { capitalize } from '@core/format';
import { Button, Link, NavigationLink, Text } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { NoResults } from '../../components/NoResults';
import { getCategoryLabel } from '../../utils/categories';

interface PredictiveSearchResultProps {
  /**
   * Takes free text to search for: either a suggestion or, from the empty state, the typed text
   * itself.
   */
  onItemPress: (text: string) => void;
  onSearchAgainPress: () => void;
  /**
   * Expects the raw category name, not the label shown on screen.
   */
  onViewAllPress: (categoryName: string) => void;
  /** By category name, the kinds of help that fit what was typed. */
  predictiveSearchResults: { data: string[]; title: string }[];
  searchValue: string;
}

export function PredictiveSearchResult(props: PredictiveSearchResultProps) {
  const { onItemPress, onSearchAgainPress, onViewAllPress, predictiveSearchResults, searchValue } = props;
  const { content, styles } = useCommunityResourcesContext('findCommunityResources');

  // No local match does not end the search: the button passes the typed text on, so the results
  // screen can still look for it.
  if (predictiveSearchResults.length === 0) {
    return (
      <NoResults onSearchAgainPress={onSearchAgainPress} searchTerm={searchValue}>
        <Button inverted title={content.searchAll} onPress={() => onItemPress(searchValue)} />
      </NoResults>
    );
  }

  // The title serves as the React key, so category names must not repeat; within a group the same
  // holds for the items.
  return predictiveSearchResults.map(({ data, title }) => {
    // The label is for display and for the link's accessibility text, which names the category
    // because several links here read the same.
    const category = getCategoryLabel(title, content);
    return (
      <View key={title}>
        <View style={styles.sectionHeader}>
          <Text h6 role="heading" style={styles.sectionTitle}>
            {category}
          </Text>
          <Link
            accessibilityLabel={`${content.viewAll}: ${category}`}
            label={content.viewAll}
            onPress={() => onViewAllPress(title)}
            small
          />
        </View>
        {data.map((item) => (
          <NavigationLink
            key={item}
            label={capitalize(item)}
            onPress={() => onItemPress(item)}
            styles={{ labelText: styles.suggestion }}
          />
        ))}
      </View>
    );
  });
}
