import { Button, ButtonType, ComponentLoadingIndicator } from '@components';
import type { ReactNode } from 'react';

import type { ApiFailure } from '../../core/ApiFailure';
import { useContent, useStyles } from '../../core/hooks';
import { NewsError } from '../cards/NewsError';

interface NewsListProps {
  children: ReactNode;
  /** Shown in place of an empty list. */
  empty: ReactNode;
  onLoadMore: () => void;
  onRetry: () => void;
  state: { error?: ApiFailure; hasMore: boolean; loading: boolean; topics: readonly unknown[] };
}

/** What a list of news says around its items: that it loads, has more, is empty or has failed. */
export function NewsList({ children, empty, onLoadMore, onRetry, state }: NewsListProps) {
  const { loadMoreButton } = useContent().healthNews.topicLandingPage;
  const styles = useStyles().healthNews.feed;
  const { error, hasMore, loading, topics } = state;
  return (
    <>
      {children}
      {!loading && !error && topics.length === 0 ? empty : null}
      {error ? <NewsError error={error} onPress={onRetry} /> : null}
      {loading ? <ComponentLoadingIndicator isVisible /> : null}
      {hasMore && !error ? (
        <Button
          buttonText={loadMoreButton}
          onPress={onLoadMore}
          styleOverrides={styles.loadMoreButton}
          testID="healthNews.loadMore"
          type={ButtonType.SMALL_SECONDARY_ACTIVE}
        />
      ) : null}
    </>
  );
}
