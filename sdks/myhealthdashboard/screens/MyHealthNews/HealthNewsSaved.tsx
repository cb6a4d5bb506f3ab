/*
 * Lists the saved health news and grows the list on request, or shows a card that leads to the
 * articles when nothing is saved. PaginationLoader reads through readPage and passes what it has
 * loaded to setItems, and the rows above it are drawn from that state.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Button, Card, PaginationLoader, ScrollView, Text, useFocusAfterRemoval } from '@ui';

import { HealthNewsFloatingButtons } from '../../components/news/HealthNewsFloatingButtons';
import { HealthNewsListItem } from '../../components/news/HealthNewsListItem';
import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsTopic } from '../../services/news/types';

/**
 * The first limit and also the step by which it grows: with 10 items loaded, the next request has
 * a limit of 20 and does not ask for a second page of 10.
 */
const PAGE_SIZE = 10;

export function HealthNewsSaved({ onViewArticlesPress }: { onViewArticlesPress: () => void }) {
  const { content, engagementContentService, getIcon, styles, testId, theme } =
    useMyHealthDashboardContext('healthNewsSaved');
  // Always from the first item on, so that the list is whole again after an item has left it.
  const [reader, update] = useAsyncResource(engagementContentService.getSavedItems, { limit: PAGE_SIZE });
  // Undefined means that nothing has loaded yet. It is kept apart from an empty list, as only the
  // latter brings up the card.
  const [items, setItems] = useState<HealthNewsTopic[]>();
  // Counts 0 until the first load. Its two refs go to the text of the empty card and to the
  // description above the rows, which are never mounted together.
  const { emptyRef, listRef } = useFocusAfterRemoval(items?.length ?? 0);

  // Puts the service's answer into the shape PaginationLoader takes. The token is undefined when
  // there is no pagination, and it is not sent back to the service, since more items come from a
  // larger limit.
  const readPage = () => {
    const { pagination, topics } = reader();
    return { items: topics, paginationToken: pagination?.nextPage };
  };

  return (
    <ScrollView styles={{ container: styles.container, contentContainer: styles.contentContainer }}>
      {items?.length === 0 ? (
        <Card flat styles={styles.card}>
          {getIcon(Icon.BOOKMARK_RIBBON, { style: styles.bannerIllustration })}
          <Text ref={emptyRef} style={styles.savedHelp}>
            {content.savedHelp}
          </Text>
          <Button onPress={onViewArticlesPress} testID={testId('viewArticles')} title={content.viewArticles} />
        </Card>
      ) : null}
      {items && items.length > 0 ? (
        <Text ref={listRef} style={styles.savedDescription}>
          {content.savedDescription}
        </Text>
      ) : null}
      {items?.map((item) => (
        <View key={item.id} style={styles.row}>
          <View style={styles.rowItem}>
            <HealthNewsListItem item={item} />
          </View>
          <HealthNewsFloatingButtons analyticsSource={Screen.HEALTH_NEWS_LANDING} hideFeedback item={item} />
        </View>
      ))}
      <theme.errorBoundary.inline expectedHeight={240}>
        <PaginationLoader
          buttonTitle={content.loadMore}
          onDataLoad={setItems}
          onLoadMorePress={(loaded) => update({ limit: loaded + PAGE_SIZE })}
          reader={readPage}
        />
      </theme.errorBoundary.inline>
    </ScrollView>
  );
}
