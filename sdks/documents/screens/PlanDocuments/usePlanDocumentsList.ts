/*
 * Loads the documents of one coverage and decides what a press on a document does. A document
 * whose key is a web address opens in the in-app browser; the others are fetched as PDF files. The
 * list component reads the browser state and the name of the running download from here.
 */
import { useState } from 'react';

import { usePdfDownload } from '@core/files';
import type { Benefits } from '@core/models';
import { getOrigin } from '@core/safety';
import { useAsyncResource } from '@core/sdk';
import type { PlanDocument } from '@sdks/benefits/contract';

import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';

export interface PlanDocumentsListProps {
  coverageCode: Benefits.CoverageTypeCode;
  coverageKey: string;
  onDownloadError: () => void;
}

export function usePlanDocumentsList({ coverageCode, coverageKey, onDownloadError }: PlanDocumentsListProps) {
  const { benefitsService, content, metrics, styles } = useDocumentsContext('planDocuments');
  // The coverage key and code are the arguments of the call, so they decide which documents come
  // back.
  const [readDocuments] = useAsyncResource(benefitsService.getPlanDocumentsInfo, coverageKey, coverageCode);
  const [webViewState, setWebViewState] = useState({ isVisible: false, url: '' });
  const { download, downloadingName } = usePdfDownload(onDownloadError);

  function onPlanDocumentClick({ documentKey, documentType, linkName }: PlanDocument) {
    metrics.trackAction(DOCUMENTS_TAGS.ACTIONS.DOCUMENT_PDF_LINK);
    // A key that has an origin is itself an address, so it is shown directly and no download
    // starts.
    if (getOrigin(documentKey)) {
      setWebViewState({ isVisible: true, url: documentKey });
      return;
    }
    // Here the key is only an identifier, which the service needs along with the coverage and
    // document type.
    const load = () => benefitsService.getDownloadPdfDocument(coverageKey, documentKey, documentType);
    void download({ fileName: linkName, load, successMessage: content.downloadCompleteNotification });
  }

  return {
    content,
    documents: readDocuments().topics.flatMap(({ documents }) => documents),
    downloadingLinkName: downloadingName,
    onPlanDocumentClick,
    // Only the visibility changes; the address stays in place, so the browser's source does not
    // change as it closes.
    onWebViewClosePress: () => setWebViewState({ ...webViewState, isVisible: false }),
    styles,
    webViewState,
  };
}
