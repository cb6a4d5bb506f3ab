import { useState } from 'react';

import { usePdfDownload } from '@core/files';

import { useBenefitsContextOnly } from '../BenefitsContext';

/** Saves and opens the documents of one coverage. `hasFailed` speaks of the last one asked for. */
export function usePlanDocumentDownload(coverageKey: string, successMessage: string) {
  const { benefitsService, logger } = useBenefitsContextOnly();
  const [hasFailed, setFailed] = useState(false);
  const { download, downloadingName, isDownloading } = usePdfDownload((error) => {
    logger.error('Failed to download Plan documents pdf', { error });
    setFailed(true);
  });

  function openDocument(fileName: string, documentKey: string, documentType: string) {
    setFailed(false);
    const load = () => benefitsService.getDownloadPdfDocument(coverageKey, documentKey, documentType);
    void download({ fileName, load, successMessage });
  }

  return { downloadingName, hasFailed, isDownloading, openDocument };
}
