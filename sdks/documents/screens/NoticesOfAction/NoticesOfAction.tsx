/*
 * Shows the notices page: a description, an optional banner, a bar for search and filters, and the
 * cards. The hook delivers a refined list that the bar changes and the long list draws. Failed
 * downloads from any card end up in the one error that the page shows.
 */
import { EmptyState, InlineAlert, LongList, RefineBar, Text } from '@ui';

import { Page } from '../../components/Page';
import { NoticesCard } from './NoticesCard';
import { useNoticesOfAction } from './useNoticesOfAction';

export function NoticesOfAction() {
  const { content, downloadError, filterTexts, list, showsBanner, styles } = useNoticesOfAction();

  // A total of zero replaces the whole page, refine bar included. When only the refined items are
  // empty, the bar below stays, so the search or filter can still be changed.
  if (list.total === 0) {
    return (
      <Page>
        <EmptyState body={content.emptyBody} title={content.emptyTitle} />
      </Page>
    );
  }

  return (
    <Page downloadError={downloadError}>
      <Text>{content.description}</Text>
      {showsBanner && <InlineAlert styles={{ container: styles.banner }}>{content.banner}</InlineAlert>}
      <RefineBar
        content={{ apply: filterTexts.applyFilter }}
        hideReset
        list={list}
        searchPlaceholder={content.search}
        testIDs={{ apply: 'documents.noticesFilter.applyFilter' }}
        title={filterTexts.title}
      />
      {list.items.length === 0 && <EmptyState body={content.noMatchesBody} title={content.noMatchesTitle} />}
      <LongList
        gap={styles.list.rowGap}
        items={list.items}
        keyOf={({ id }) => id}
        renderItem={(notice) => <NoticesCard notice={notice} onDownloadFileError={downloadError.show} />}
      />
    </Page>
  );
}
