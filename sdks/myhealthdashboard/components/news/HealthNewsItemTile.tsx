/*
 * Shows a topic as a small tile: picture, category and title form one link, and the floating
 * buttons lie outside it, so that pressing them does not open the item. The size of the text
 * decides whether the tile takes the whole width.
 */
import { StyleSheet, View } from 'react-native';

import { Engagement } from '@core/models';
import { Card, Text, Touchable, useHasLargeText } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { HealthNewsFloatingButtons } from './HealthNewsFloatingButtons';
import type { ItemProps } from './HealthNewsItemCard';
import { ItemPicture } from './ItemPicture';
import { useOpenItem } from './useHealthNewsItem';

/** One of two in a row, or alone in it when the text is large. */
export function HealthNewsItemTile({ analyticsSource, topic }: ItemProps) {
  const { content, styles } = useMyHealthDashboardContext('healthNewsItemTile');
  // The heading above has said "more" already.
  const isInMore = topic.categoryId === Engagement.TopicPseudoCategory.MORE;
  // False or undefined when there is nothing to name, in which case the title stands alone. A
  // topic under MORE gets no label, while one under another category shows that category's name
  // from the content.
  const category = topic.categoryId && !isInMore && content.categoryName[topic.categoryId];
  const isWide = useHasLargeText();

  return (
    <View style={[styles.container, isWide && layout.wide]}>
      <Touchable onPress={useOpenItem(topic, analyticsSource)} role="link" style={layout.link} testID="healthNews.item">
        <View style={styles.cardContainer}>
          <Card noPadding styles={styles.tileCard}>
            <ItemPicture topic={topic} />
          </Card>
        </View>
        <View style={styles.bottomContainer}>
          {category ? (
            <Text caption style={styles.tileCategory}>
              {category}
            </Text>
          ) : null}
          <Text h6 style={styles.title}>
            {topic.title}
          </Text>
        </View>
        <View style={styles.tileDivider} />
      </Touchable>
      <View style={styles.saveButtonContainer}>
        <HealthNewsFloatingButtons analyticsSource={analyticsSource} hideFeedback item={topic} />
      </View>
    </View>
  );
}

/**
 * The wide style comes after the container's own in the array, so its width wins. The link grows
 * into the space left in the container.
 */
const layout = StyleSheet.create({ link: { flexGrow: 1 }, wide: { width: '100%' } });
