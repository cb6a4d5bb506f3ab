import { usePdfDownload } from '@core/files';

import { useBenefitsContextOnly } from '../BenefitsContext';

/** Saves and opens the documents of one coverage. `beforeOpen` closes the window that lists them. */
export function usePlanDocumentDownload(coverageKey: string, successMessage: string, beforeOpen?: () => void) {
  const { benefitsService, logger } = useBenefitsContextOnly();
  const { download, downloadingName, hasFailed, isDownloading } = usePdfDownload((error) =>
    logger.error('Failed to download Plan documents pdf', { error }),
  );

  function openDocument(fileName: string, documentKey: string, documentType: string) {
    const load = () => benefitsService.getDownloadPdfDocument(coverageKey, documentKey, documentType);
    void download({ beforeOpen, fileName, load, successMessage });
  }

  return { downloadingName, hasFailed, isDownloading, openDocument };
}
