import { EmptyStateBlock } from '@components';
import { useCallback } from 'react';

import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { useFocusAfterRemoval } from '@ui';

import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { HealthNewsCell } from '../cards/cards';
import { useBookmarks } from '../cards/useBookmarks';
import { NewsList } from './NewsList';

/** What the member has saved, the latest first. */
export function HealthNewsSaved({ onDismiss }: { onDismiss: () => void }) {
  const [viewModel, state] = useViewModel('healthNewsSaved');
  const { browse, empty } = useContent().healthNews.savedList;
  const styles = useStyles().healthNews.feed;
  const { onIconPress, question } = useBookmarks();
  const load = useCallback(() => void viewModel.reload(), [viewModel]);
  useNavFocusEffect(load);
  const { emptyRef, listRef } = useFocusAfterRemoval(state.topics.length);

  return (
    <FocusTarget ref={state.topics.length > 0 ? listRef : emptyRef} style={[styles.rootContainer, styles.list]}>
      <NewsList
        empty={<EmptyStateBlock buttonText={browse} onPress={onDismiss} text={empty} />}
        onLoadMore={() => void viewModel.loadMore()}
        onRetry={load}
        state={state}
      >
        {state.topics.map((topic) => (
          <HealthNewsCell key={topic.topicId} onIconPress={onIconPress} topic={topic} />
        ))}
      </NewsList>
      {question}
    </FocusTarget>
  );
}
