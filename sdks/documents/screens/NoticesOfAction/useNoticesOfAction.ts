import { useState } from 'react';

import { matchesSearch } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';
import { SortOptions, sortWithDate } from '@core/utils';

import { DOCUMENTS_TAGS, DocumentsFeatures, type MemberNotice } from '../../contract';
import { useDocumentsContextOnly } from '../../DocumentsContext';
import { useDownloadError } from '../../hooks/useDownloadError';
import { useFilters } from '../../hooks/useFilters';
import { getDateFilters } from './noticeFilters';

export function useNoticesOfAction() {
  const { content, documentsService, features, styles } = useDocumentsContextOnly();
  const [readNotices] = useAsyncResource(documentsService.getMemberNotices);
  const [searchText, setSearchText] = useState('');
  const downloadError = useDownloadError();
  useAnalyticsOnFocus({ tag: DOCUMENTS_TAGS.STATES.NOTICES_OF_ACTION });

  const newestFirst = sortWithDate([...readNotices()], ({ date }) => date, SortOptions.DESCENDING);
  const filters = useFilters(newestFirst, [getDateFilters(content.noticesFilter)]);

  const isFound = ({ referenceNumber, serviceProvider, type }: MemberNotice) =>
    matchesSearch(
      [referenceNumber, serviceProvider, type && content.noticesCard.noticeTypes[type]].join('\n'),
      searchText,
    );

  return {
    content: content.noticesOfAction,
    downloadError,
    filters,
    hasNotices: newestFirst.length > 0,
    notices: filters.filtered.filter(isFound),
    onSearchTextChange: setSearchText,
    searchText,
    showsBanner: features.isEnabled(DocumentsFeatures.NOTICES_OF_ACTION_BANNER),
    styles: styles.noticesOfAction,
  };
}
