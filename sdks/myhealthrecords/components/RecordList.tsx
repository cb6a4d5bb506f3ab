import type { ReactNode } from 'react';

import { usePagedList } from '@core/sdk';
import { LongList, PaginationLoader } from '@ui';

import type { Screen } from '../contract';
import { getUserId, useMyHealthRecordsContextOnly } from '../MyHealthRecordsContext';
import type { RecordsPage } from '../services/types';
import { trackOnErrorResetPress, trackOnLoadMorePress } from '../tags';
import { NoDataCard } from './NoDataCard';

interface RecordListProps<TItem> {
  getPage: (mcid: string, loaded?: number) => Promise<RecordsPage<TItem>>;
  keyOf?: (item: TItem) => string;
  /** By default the retry is tracked as the screen's. */
  onErrorReset?: () => void;
  renderItem: (item: TItem) => ReactNode;
  /** Whose analytics the list sends. */
  screen: Screen;
}

/** The selected member's records of one kind, page by page. A page that waits or fails leaves those above it standing. */
export function RecordList<TItem>({ getPage, keyOf, onErrorReset, renderItem, screen }: RecordListProps<TItem>) {
  const { content, metrics, state, theme } = useMyHealthRecordsContextOnly();
  const userId = getUserId(state);
  const { onLoadMorePress, page, ...loader } = usePagedList(getPage, (loaded) => [userId, loaded]);

  const loadMore = (loaded: number) => {
    trackOnLoadMorePress(metrics, screen);
    onLoadMorePress(loaded);
  };

  return (
    <>
      {page && <LongList items={page.items} keyOf={keyOf} renderItem={renderItem} />}
      {page?.items.length === 0 && <NoDataCard />}
      <theme.errorBoundary.inline
        expectedHeight={80 * theme.scale}
        onReset={onErrorReset ?? (() => trackOnErrorResetPress(metrics, screen))}
      >
        <PaginationLoader {...loader} buttonTitle={content.loadMore} onLoadMorePress={loadMore} />
      </theme.errorBoundary.inline>
    </>
  );
}
