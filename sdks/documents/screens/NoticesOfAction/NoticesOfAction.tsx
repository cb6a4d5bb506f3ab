import { EmptyState, InlineAlert, SearchInput, Text } from '@ui';

import { FilterBar } from '../../components/FilterBar';
import { Page } from '../../components/Page';
import { NoticesCard } from './NoticesCard';
import { NoticesFilter } from './NoticesFilter';
import { useNoticesOfAction } from './useNoticesOfAction';

export function NoticesOfAction() {
  const { content, downloadError, filters, hasNotices, notices, onSearchTextChange, searchText, showsBanner, styles } =
    useNoticesOfAction();

  if (!hasNotices) {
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
      <SearchInput
        accessibilityLabel={content.search}
        onChangeText={onSearchTextChange}
        placeholder={content.search}
        value={searchText}
      />
      <FilterBar {...filters.bar} shown={notices.length} />
      {notices.length === 0 && <EmptyState body={content.noMatchesBody} title={content.noMatchesTitle} />}
      {notices.map((notice) => (
        <NoticesCard key={notice.id} notice={notice} onDownloadFileError={downloadError.show} />
      ))}
      <NoticesFilter {...filters.drawer} />
    </Page>
  );
}
