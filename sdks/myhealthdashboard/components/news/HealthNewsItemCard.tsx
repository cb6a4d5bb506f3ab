/*
 * Shows a topic as a large card whose picture and title open it, with the save button beside the
 * link rather than inside it. That keeps a press on the button apart from opening the item. The
 * same analytics source goes to both, so opening and saving are tracked as coming from one screen.
 */
import { View } from 'react-native';

import { Card, CardContent, Text, Touchable } from '@ui';

import type { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsTopic } from '../../services/news/types';
import { HealthNewsFloatingButtons } from './HealthNewsFloatingButtons';
import { ItemPicture } from './ItemPicture';
import { useOpenItem } from './useHealthNewsItem';

/**
 * Shared with HealthNewsItemTile, so a list can give either of them the same props.
 */
export interface ItemProps {
  analyticsSource: Screen;
  topic: HealthNewsTopic;
}

/** The first item of a category, over the whole width. */
export function HealthNewsItemCard({ analyticsSource, topic }: ItemProps) {
  const { styles } = useMyHealthDashboardContext('healthNewsItemCard');
  return (
    <View style={styles.container}>
      <Touchable onPress={useOpenItem(topic, analyticsSource)} role="link" testID="healthNews.item">
        <Card styles={{ container: styles.card }}>
          <CardContent position="header">
            <ItemPicture topic={topic} />
          </CardContent>
          <Text h4 style={styles.title}>
            {topic.title}
          </Text>
        </Card>
      </Touchable>
      <View style={styles.saveButtonContainer}>
        <HealthNewsFloatingButtons analyticsSource={analyticsSource} hideFeedback item={topic} />
      </View>
    </View>
  );
}
