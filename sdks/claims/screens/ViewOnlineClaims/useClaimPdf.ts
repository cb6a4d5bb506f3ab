import { usePdfDownload } from '@core/files';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, type SubmissionAttachment } from '../../contract';

/** Opens the document of a submitted claim. Its failure is shown by the list, above all cards. */
export function useClaimPdf(setHasError: (hasError: boolean) => void) {
  const { claimsService, content, metrics } = useClaimsContext('viewOnlineClaims');
  const { download, isDownloading } = usePdfDownload(() => setHasError(true));

  function downloadPdf(attachment: SubmissionAttachment, documentName: string) {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIM_DOWNLOAD_PDF);
    setHasError(false);
    void download({
      fileName: documentName,
      load: () => claimsService.onlineSubmittedClaimPdf(attachment),
      successMessage: content.downloadCompleteNotification,
    });
  }

  return { downloadPdf, isPdfLoading: isDownloading };
}
