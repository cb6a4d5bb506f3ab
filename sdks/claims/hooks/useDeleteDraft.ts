import { useState } from 'react';

import { useIsMounted, useSingleFlight } from '@core/hooks';

import { useClaimsContextOnly } from '../ClaimsContext';
import { useSubmissionNavigation } from './useSubmissionNavigation';

/** Discards a draft and returns to the start of claim submission. */
export function useDeleteDraft(submissionId: string | undefined) {
  const { claimsService, logger } = useClaimsContextOnly();
  const { toSubmissionLanding } = useSubmissionNavigation();
  const isMounted = useIsMounted();
  const [apiError, setApiError] = useState(false);

  const [deleteDraft, isLoading] = useSingleFlight(async () => {
    setApiError(false);
    try {
      if (submissionId) await claimsService.deleteClaimDraft(submissionId);
      if (isMounted.current) toSubmissionLanding();
    } catch (error) {
      logger.error('delete draft api failed:', { error, remote: true });
      setApiError(true);
    }
  });

  return { apiError, deleteDraft: () => void deleteDraft(), isLoading, onErrorAlertDismiss: () => setApiError(false) };
}
