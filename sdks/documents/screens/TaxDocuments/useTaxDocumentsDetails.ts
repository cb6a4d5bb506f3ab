/*
 * Downloads the PDF of one tax form when its link is pressed. A press is tracked first, then the
 * download helper is handed a function that fetches the file. A failure is logged here and passed
 * on to the caller, which decides what to show.
 */
import { usePdfDownload } from '@core/files';

import { DOCUMENTS_TAGS, type TaxDocument } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';

const SUCCESS_MESSAGE = 'download successfully';

export interface TaxDocumentsDetailsProps {
  document: TaxDocument;
  onDownloadError: () => void;
}

export function useTaxDocumentsDetails({ document, onDownloadError }: TaxDocumentsDetailsProps) {
  const { content, documentsService, logger, metrics } = useDocumentsContext('taxDocumentsDetails');
  const { download, isDownloading } = usePdfDownload((error) => {
    logger.error('Failed to download Tax documents pdf', { error });
    onDownloadError();
  });

  function onTaxDocumentPress(accessibilityIndicator: boolean) {
    metrics.trackAction(DOCUMENTS_TAGS.ACTIONS.DOCUMENT_PDF_LINK);
    // Wrapped in a function, so the request starts when the helper calls it. The form's uuid
    // serves as the download token.
    const load = () => documentsService.getDocument(document.uuid, accessibilityIndicator);
    void download({ fileName: document.linkName, load, successMessage: SUCCESS_MESSAGE });
  }

  return { content, isDownloading, onTaxDocumentPress };
}
