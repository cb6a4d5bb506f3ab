/*
 * Handles links in an employer's resources: PDFs are downloaded through the benefits service,
 * other addresses are opened as links.
 */
import { handleLinkNavigation } from '@core/device';
import { showErrorModal } from '@core/events';
import { usePdfDownload } from '@core/files';
import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { formatLink } from './formatLink';

export function useBenefitsEmployerResources(coverageKey: string) {
  const { benefitsService, content, getIcon, logger, metrics, styles } = useBenefitsContextOnly();
  // Failures of a download end up here, logged and shown in a modal, so the press handler doesn't
  // wait for the result.
  const { download, isDownloading } = usePdfDownload((error) => {
    logger.error('Failed to download employee resource pdf documents', { error });
    showErrorModal();
  });

  function onEmployerResourceLinkPress(address: string, linkText: string) {
    metrics.trackAction(formatLink(linkText));
    // The ending is compared exactly, so an address with a query after .pdf is opened as a link.
    if (!address.endsWith('.pdf')) return handleLinkNavigation(address);
    // The file name is what follows the last slash, without the extension: forms/guide.pdf gives
    // guide. Without a slash, lastIndexOf gives -1 and the whole address is used.
    void download({
      fileName: address.slice(address.lastIndexOf('/') + 1).replace('.pdf', ''),
      load: () => benefitsService.getDownloadPdfDocument(coverageKey, address, Benefits.DocumentType.EMPLOYEE_RESOURCE),
      successMessage: content.benefitEmployerResources.downloadSuccessMessage,
    });
  }

  return { getIcon, isDownloading, onEmployerResourceLinkPress, styles };
}
