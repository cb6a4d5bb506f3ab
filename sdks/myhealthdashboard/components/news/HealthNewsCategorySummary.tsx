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
  /** Leaves out the heading, and shows twice as many items. */
  tilesOnly?: boolean;
}

/** The first items of a category and the way to the others. An empty category takes up no room. */
export function HealthNewsCategorySummary({
  analyticsSource,
  categoryReader,
  largeTile,
  moreLabel,
  tilesOnly,
}: HealthNewsCategorySummaryProps) {
  const { content, navigation, styles } = useMyHealthDashboardContext('healthNewsCategorySummary');
  const hasLargeText = useHasLargeText();
  const { id, name, topics } = categoryReader();
  if (topics.length === 0) return null;

  const heading = content.categoryName[id] ?? name ?? '';
  const largeItem = largeTile ? topics[0] : undefined;
  const tiles = topics.slice(largeItem ? 1 : 0).slice(0, tilesOnly ? 2 * TILES : TILES);
  const label = moreLabel ?? content.seeAll;
  const link = (
    <Link
      accessibilityLabel={label === heading ? label : `${label}: ${heading}`}
      label={label}
      onPress={() =>
        tilesOnly || id === Engagement.TopicPseudoCategory.MORE
          ? navigation.navigate(Screen.HEALTH_NEWS_LANDING)
          : navigation.push(Screen.HEALTH_NEWS_CATEGORY, { id })
      }
      styles={tilesOnly || hasLargeText ? undefined : styles.categoryHeaderLink}
      testID={`healthNews.category.${id}`}
    />
  );

  return (
    <View style={styles.container}>
      {!tilesOnly && (
        <View style={styles.categoryHeaderRow}>
          <Text h3 role="heading" style={styles.categoryHeading}>
            {heading}
          </Text>
          {link}
        </View>
      )}
      {largeItem && <HealthNewsItemCard analyticsSource={analyticsSource} topic={largeItem} />}
      <View style={styles.tilesContainer}>
        {tiles.map((topic) => (
          <HealthNewsItemTile key={topic.id} analyticsSource={analyticsSource} topic={topic} />
        ))}
      </View>
      {tilesOnly && moreLabel ? link : null}
    </View>
  );
}
