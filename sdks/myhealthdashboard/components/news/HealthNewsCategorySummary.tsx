import { View } from 'react-native';

import { Engagement } from '@core/models';
import { Link, Text, useHasLargeText } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsCategory } from '../../services/news/types';
import { HealthNewsItemCard } from './HealthNewsItemCard';
import { HealthNewsItemTile } from './HealthNewsItemTile';

const TILES = 2;

interface HealthNewsCategorySummaryProps {
  analyticsSource: Screen;
  /** Suspends while the category loads, so the summary belongs inside a boundary. */
  categoryReader: () => HealthNewsCategory;
  /** Draws the first item over the whole width. */
  largeTile?: boolean;
  /** Names the way to all items. */
  moreLabel?: string;
}

/** The first items of a category and the way to the others. An empty category takes up no room. */
export function HealthNewsCategorySummary({
  analyticsSource,
  categoryReader,
  largeTile,
  moreLabel,
}: HealthNewsCategorySummaryProps) {
  const { content, navigation, styles } = useMyHealthDashboardContext('healthNewsCategorySummary');
  const hasLargeText = useHasLargeText();
  const { id, name, topics } = categoryReader();
  if (topics.length === 0) return null;

  const heading = content.categoryName[id] ?? name ?? '';
  const largeItem = largeTile ? topics[0] : undefined;
  const tiles = topics.slice(largeItem ? 1 : 0).slice(0, TILES);
  const label = moreLabel ?? content.seeAll;

  return (
    <View style={styles.container}>
      <View style={styles.categoryHeaderRow}>
        <Text h3 role="heading" style={styles.categoryHeading}>
          {heading}
        </Text>
        <Link
          accessibilityLabel={moreLabel ?? `${label}: ${heading}`}
          label={label}
          onPress={() =>
            id === Engagement.TopicPseudoCategory.MORE
              ? navigation.navigate(Screen.HEALTH_NEWS_LANDING)
              : navigation.push(Screen.HEALTH_NEWS_CATEGORY, { id })
          }
          styles={hasLargeText ? undefined : styles.categoryHeaderLink}
          testID={`healthNews.category.${id}`}
        />
      </View>
      {largeItem && <HealthNewsItemCard analyticsSource={analyticsSource} topic={largeItem} />}
      <View style={styles.tilesContainer}>
        {tiles.map((topic) => (
          <HealthNewsItemTile key={topic.id} analyticsSource={analyticsSource} topic={topic} />
        ))}
      </View>
    </View>
  );
}
