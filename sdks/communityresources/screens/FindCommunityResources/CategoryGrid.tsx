/*
 * Shows the categories of an area as a grid of icons with labels, or an empty state if there are
 * none. A press hands the category's name, not its translated label, to the caller, which decides
 * what to open.
 */
import { View } from 'react-native';

import { Circle, EmptyState, Text, Touchable, useHasLargeText } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import type { CommunityCategory } from '../../contract';
import { getCategoryIcon, getCategoryLabel } from '../../utils/categories';

export function CategoryGrid({
  categories,
  onPress,
}: {
  categories: CommunityCategory[];
  onPress: (name: string) => void;
}) {
  const { content, getIcon, styles, theme } = useCommunityResourcesContext('findCommunityResources');
  const hasLargeText = useHasLargeText();
  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (categories.length === 0) return <EmptyState body={content.emptyBody} title={content.emptyTitle} />;

  // The name serves as the key, so it has to be unique in the list. With large text, each category
  // gets the wider style as well.
  return (
    <>
      <Text h3 role="heading">
        {content.browse}
      </Text>
      <View style={styles.categories}>
        {categories.map(({ name }) => (
          <Touchable
            key={name}
            aria-label={getCategoryLabel(name, content)}
            onPress={() => onPress(name)}
            style={[styles.category, hasLargeText && styles.wideCategory]}
          >
            <Circle color={theme.colorScheme.primary} size={60}>
              {getIcon(getCategoryIcon(name), { style: styles.categoryIcon })}
            </Circle>
            <Text bodySmall style={styles.categoryLabel}>
              {getCategoryLabel(name, content)}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}
