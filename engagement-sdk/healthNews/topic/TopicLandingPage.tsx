/*
 * Lists the items of one topic in pairs and loads more on demand. The route's params decide what
 * is loaded, and the category id also tells whether this is the care manager's list. An unsave
 * goes in a circle: a card hands its topic up, the question opens, and only a confirmation writes
 * the change through the cache.
 */
import { BodyCopy } from '@components';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { getStringProp } from '@core/utils';

import { RootContainer } from '../../components/RootContainer';
import { useContent, useNavFocusEffect, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { toPairs } from '../cards/toPairs';
import { UnsaveQuestion } from '../cards/useBookmarks';
import { NewsList } from '../feed/NewsList';
import { type ContentDetail, HEALTHWISE } from '../types';
import { useHealthNewsCache } from '../useHealthNewsCache';
import { TopicContentRow } from './TopicContentRow';

/** All items of a category, of an author or of the member's care manager. */
export function TopicLandingPage(props: Parameters<typeof useNavigationParams>[0]) {
  const params = useNavigationParams(props);
  // The results come back in the order of the names, so both lists must be changed together.
  // `author` has no default and stays undefined when absent, unlike the two strings.
  const [author, categoryId = '', categoryName = ''] = ['author', 'categoryId', 'categoryName'].map((name) =>
    getStringProp(params, name),
  );
  const [viewModel, state] = useViewModel('healthNewsTopicLandingPage');
  const { noArticleText } = useContent().healthNews.topicLandingPage;
  const styles = useStyles().healthNews.feed;
  const { save } = useHealthNewsCache();
  // Holds the item in question and, by being set, keeps the question open; one state serves both,
  // so they can't disagree.
  const [unsaveTopic, setUnsaveTopic] = useState<ContentDetail>();
  // Built from plain strings rather than from `params`, so a new params object with the same
  // values doesn't cause another load.
  const load = useCallback(() => void viewModel.load({ author, categoryId }), [author, categoryId, viewModel]);
  useNavFocusEffect(load);

  return (
    <RootContainer>
      <View style={styles.page}>
        <NewsList
          empty={<BodyCopy>{noArticleText}</BodyCopy>}
          onLoadMore={() => void viewModel.loadMore()}
          onRetry={load}
          state={state}
        >
          {toPairs(state.topics).map(([left, right]) => (
            <TopicContentRow
              headerText={categoryName}
              isHealthWise={categoryId === HEALTHWISE}
              key={left.topicId}
              left={left}
              right={right}
              setUnsaveTopic={setUnsaveTopic}
            />
          ))}
        </NewsList>
      </View>
      <UnsaveQuestion
        isVisible={unsaveTopic !== undefined}
        onClose={() => setUnsaveTopic(undefined)}
        onConfirm={() => unsaveTopic && void save(unsaveTopic, false)}
      />
    </RootContainer>
  );
}
