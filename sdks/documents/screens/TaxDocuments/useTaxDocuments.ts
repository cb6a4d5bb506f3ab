import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';

import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';
import { useDownloadError } from '../../hooks/useDownloadError';

export function useTaxDocuments() {
  const { content, documentsService } = useDocumentsContext('taxDocumentsEmptyAlert');
  const [readDocuments] = useAsyncResource(documentsService.getTaxDocuments);
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  const downloadError = useDownloadError();
  useAnalyticsOnFocus({ tag: DOCUMENTS_TAGS.STATES.TAX_DOCUMENTS });

  return {
    content,
    documents: readDocuments(),
    downloadError,
    isDrawerVisible,
    onCommunicationPreferencePress: () => setIsDrawerVisible(true),
    onDrawerClose: () => setIsDrawerVisible(false),
  };
}
