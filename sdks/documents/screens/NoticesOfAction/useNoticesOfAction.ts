/*
 * Loads the member's notices, sorts them from newest to oldest and wraps them in a list that can
 * be searched and filtered by date. The page gets this list along with its texts, its styles, the
 * download error and whether to show the banner.
 */
import { useAnalyticsOnFocus, useRefinedList } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';
import { SortOptions, sortWithDate } from '@core/utils';

import { DOCUMENTS_TAGS, DocumentsFeatures, type MemberNotice } from '../../contract';
import { useDocumentsContextOnly } from '../../DocumentsContext';
import { useDownloadError } from '../../hooks/useDownloadError';
import { getDateFilters } from './noticeFilters';

export function useNoticesOfAction() {
  const { content, documentsService, features, styles } = useDocumentsContextOnly();
  const [readNotices] = useAsyncResource(documentsService.getMemberNotices);
  const downloadError = useDownloadError();
  useAnalyticsOnFocus({ tag: DOCUMENTS_TAGS.STATES.NOTICES_OF_ACTION });

  // The copy keeps the sort away from the array that the resource holds.
  const newestFirst = sortWithDate([...readNotices()], ({ date }) => date, SortOptions.DESCENDING);
  const list = useRefinedList(newestFirst, {
    filters: [getDateFilters(content.noticesFilter)],
    // The type is searched by its displayed text, not its code. The line breaks keep a search from
    // matching across the end of one field and the start of the next.
    getSearchText: ({ referenceNumber, serviceProvider, type }: MemberNotice) =>
      [referenceNumber, serviceProvider, type && content.noticesCard.noticeTypes[type]].join('\n'),
  });

  return {
    content: content.noticesOfAction,
    downloadError,
    filterTexts: content.noticesFilter,
    list,
    showsBanner: features.isEnabled(DocumentsFeatures.NOTICES_OF_ACTION_BANNER),
    styles: styles.noticesOfAction,
  };
}
