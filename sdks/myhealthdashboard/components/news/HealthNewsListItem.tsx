/*
 * Shows a topic as one pressable row of title and picture, which changes to a stack when the text
 * is large. No analytics source is passed on opening, so the tracked source is undefined for these
 * rows.
 */
import { StyleSheet } from 'react-native';

import { Text, Touchable, useHasLargeText } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsTopic } from '../../services/news/types';
import { ItemPicture } from './ItemPicture';
import { useOpenItem } from './useHealthNewsItem';

/** A row of the search results and of the saved items. */
export function HealthNewsListItem({ item }: { item: HealthNewsTopic }) {
  const { styles } = useMyHealthDashboardContext('healthNewsListItem');
  const isStacked = useHasLargeText();
  return (
    <Touchable
      onPress={useOpenItem(item)}
      role="link"
      style={[styles.container, isStacked && layout.stacked]}
      testID="healthNews.listItem"
    >
      <Text h5 style={isStacked ? undefined : styles.title}>
        {item.title}
      </Text>
      <ItemPicture style={styles.image} topic={item} />
    </Touchable>
  );
}

/**
 * The picture comes second in the row, so the reversed column puts it above the title.
 */
const layout = StyleSheet.create({ stacked: { alignItems: 'flex-start', flexDirection: 'column-reverse' } });
