/*
 * Wraps the deletion in an action whose loading and error values drive the screen. Navigation
 * follows only a successful deletion, so after a failure the member stays and sees the alert.
 */
import { useAction, useIsMounted } from '@core/hooks';

import { useClaimsContextOnly } from '../ClaimsContext';
import { useSubmissionNavigation } from './useSubmissionNavigation';

/** Discards a draft and returns to the start of claim submission. */
export function useDeleteDraft(submissionId: string | undefined) {
  const { claimsService, logger } = useClaimsContextOnly();
  const { toSubmissionLanding } = useSubmissionNavigation();
  const isMounted = useIsMounted();

  const { dismissError, error, loading, run } = useAction(
    async () => {
      // Without an id there is nothing to delete at the service, but the member is still taken
      // back.
      if (submissionId) await claimsService.deleteClaimDraft(submissionId);
      if (isMounted.current) toSubmissionLanding();
    },
    (failure) => logger.error('delete draft api failed:', { error: failure, remote: true }),
  );

  return {
    apiError: error !== undefined,
    deleteDraft: () => void run(),
    isLoading: loading,
    onErrorAlertDismiss: dismissError,
  };
}
