import { handleLinkNavigation } from '@core/device';
import { usePdfDownload } from '@core/files';
import { getOrigin } from '@core/safety';

import { useBenefitsContextOnly } from '../BenefitsContext';

/** Saves and opens the documents of one coverage. `beforeOpen` closes the window that lists them. */
export function usePlanDocumentDownload(coverageKey: string, successMessage: string, beforeOpen?: () => void) {
  const { benefitsService, logger } = useBenefitsContextOnly();
  const { download, downloadingName, hasFailed, isDownloading } = usePdfDownload((error) =>
    logger.error('Failed to download Plan documents pdf', { error }),
  );

  function openDocument(fileName: string, documentKey: string, documentType: string) {
    // The key of a document that is a web page is its address.
    if (getOrigin(documentKey)) return handleLinkNavigation(documentKey);
    const load = () => benefitsService.getDownloadPdfDocument(coverageKey, documentKey, documentType);
    void download({ beforeOpen, fileName, load, successMessage });
  }

  return { downloadingName, hasFailed, isDownloading, openDocument };
}
