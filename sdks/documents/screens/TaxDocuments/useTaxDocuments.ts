/*
 * Supplies the tax documents screen with its list of forms, the download error state and the
 * visibility of the preference drawer. The list is read during render through the resource reader,
 * while the drawer is plain local state that starts closed and changes only through the two
 * callbacks returned here.
 */
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';

import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContextOnly } from '../../DocumentsContext';
import { useDownloadError } from '../../hooks/useDownloadError';

export function useTaxDocuments() {
  const { documentsService } = useDocumentsContextOnly();
  const [readDocuments] = useAsyncResource(documentsService.getTaxDocuments);
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  const downloadError = useDownloadError();
  useAnalyticsOnFocus({ tag: DOCUMENTS_TAGS.STATES.TAX_DOCUMENTS });

  return {
    documents: readDocuments(),
    downloadError,
    isDrawerVisible,
    onCommunicationPreferencePress: () => setIsDrawerVisible(true),
    onDrawerClose: () => setIsDrawerVisible(false),
  };
}
