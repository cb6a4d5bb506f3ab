/*
 * Lists the first filter groups as links, each with the number of its chosen options, and offers a
 * button to all groups when there are more. Which groups appear and what opens on a press is
 * decided by useMoreSearchFilters.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, NavigationLink, Text } from '@ui';

import { useMoreSearchFilters } from './useMoreSearchFilters';

/** The first groups of further filters. */
export function MoreSearchFilters({ onViewAllPress }: { onViewAllPress: () => void }) {
  const { content, countOf, filtersToShow, hasMore, openGroup, styles } = useMoreSearchFilters();
  // Without groups the heading would stand alone, so nothing is drawn.
  if (filtersToShow.length === 0) return null;

  return (
    <View style={styles.container}>
      <Text h4 role="heading">
        {content.moreFilters}
      </Text>
      {filtersToShow.map((group) => {
        // A count of 0 gives no subtitle at all, so only groups with a choice carry one.
        const filterCount = countOf(group);
        return (
          <NavigationLink
            key={group.type}
            label={group.title}
            onPress={() => openGroup(group.type)}
            subtitle={filterCount > 0 ? formatLabel(content.selectedFilters, { filterCount }) : undefined}
            testID={group.type}
          />
        );
      })}
      {hasMore && (
        <View style={styles.buttonContainer}>
          <Button inverted onPress={onViewAllPress} small testID="viewAllButton" title={content.viewAll} />
        </View>
      )}
    </View>
  );
}
