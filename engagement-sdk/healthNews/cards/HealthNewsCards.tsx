/*
 * Shows a short list of news topics from the `healthNewsCard` view model: the first as a large
 * card, the others as small ones in rows of two. The read starts when the screen gets the focus,
 * and the error alert starts the same read again. An error doesn't hide topics that are already
 * there.
 */
import { BodyLink, ComponentLoadingIndicator, H3 } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavFocusEffect, useNavigate, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { CardRow } from './CardRow';
import { HealthNewsCard, HealthNewsHeaderCard } from './cards';
import { NewsError } from './NewsError';
import { toPairs } from './toPairs';
import { useBookmarks } from './useBookmarks';

/** The dashboard's news, and the way to all of them. */
export function HealthNewsCards() {
  const [viewModel, { error, loading, topics }] = useViewModel('healthNewsCard');
  const { title, viewAll } = useContent().healthNews.dashboard;
  const styles = useStyles().healthNews.feed;
  const navigate = useNavigate();
  const { onIconPress, question } = useBookmarks();
  // Keeps its identity while the view model stays the same, so the focus effect isn't handed a new
  // function at every render.
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useNavFocusEffect(load);
  // With no topics, `first` is undefined and `others` is empty, so no card is drawn. With four
  // topics, one is large and the other three make two rows, the second with a single card.
  const [first, ...others] = topics;

  return (
    <View style={styles.section}>
      <View style={styles.sectionHead}>
        <H3 styleOverrides={{ h3: styles.header }}>{title}</H3>
        <BodyLink
          accessibilityLabel={`${viewAll}: ${title}`}
          onPress={() => navigate(EngagementRoutes.HEALTH_NEWS)}
          style={styles.moreLink}
        >
          {viewAll}
        </BodyLink>
      </View>
      {error ? <NewsError error={error} onPress={load} /> : null}
      {loading && !first ? <ComponentLoadingIndicator isVisible /> : null}
      {first ? <HealthNewsHeaderCard onIconPress={onIconPress} topic={first} /> : null}
      {toPairs(others).map(([left, right]) => (
        <CardRow
          key={left.topicId}
          left={<HealthNewsCard onIconPress={onIconPress} topic={left} />}
          right={right && <HealthNewsCard onIconPress={onIconPress} topic={right} />}
        />
      ))}
      {question}
    </View>
  );
}
