/*
 * Supplies the self-confirmation drawer with its checkbox state, the submission and the PDF
 * download. The caller's callbacks close the drawer and report success, while a failed submission
 * is exposed as a flag for the drawer to show.
 */
import { useState } from 'react';

import { showErrorModal } from '@core/events';
import { usePdfDownload } from '@core/files';
import { useAction } from '@core/hooks';
import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';

export interface SelfConfirmationRequest {
  benefitTypeCode: string;
  coverageKey: string;
  onClose: () => void;
  onSubmitted: () => void;
}

export function useSelfConfirmationDrawer({
  benefitTypeCode,
  coverageKey,
  onClose,
  onSubmitted,
}: SelfConfirmationRequest) {
  const { benefitsService, content, getIconNode, logger, styles } = useBenefitsContextOnly();
  const { selfConfirmationPDFDocKey, selfConfirmationPDFFileName } = content.essentialExtraBenefits;
  // The submit handler does not look at this value, so the view has to keep the button disabled
  // until it is true.
  const [isConfirmed, setConfirmed] = useState(false);
  // onSubmitted runs after the service call resolves. If the call rejects, it is skipped and the
  // error surfaces as hasFailed.
  const submission = useAction(async () => {
    await benefitsService.submitSelfConfirmation(coverageKey, benefitTypeCode);
    onSubmitted();
  });
  const { download } = usePdfDownload((error) => {
    logger.error('Failed to download Plan documents pdf', { error });
    showErrorModal();
  });

  function onPdfLinkPress() {
    // Asks for the drawer to close before the download starts, so the error modal of a failed
    // download comes after that request.
    onClose();
    const { EMPLOYEE_RESOURCE } = Benefits.DocumentType;
    void download({
      fileName: selfConfirmationPDFFileName,
      load: () => benefitsService.getDownloadPdfDocument(coverageKey, selfConfirmationPDFDocKey, EMPLOYEE_RESOURCE),
      successMessage: content.benefitEmployerResources.downloadSuccessMessage,
    });
  }

  return {
    content,
    getIconNode,
    hasFailed: submission.error !== undefined,
    isConfirmed,
    isSending: submission.loading,
    onPdfLinkPress,
    onSubmitPress: () => void submission.run(),
    setConfirmed,
    styles,
  };
}
