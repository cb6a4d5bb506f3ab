/*
 * Sends a supplemental or health screening claim and turns the outcome into navigation or into an
 * error for the form to show. useAction runs the send and supplies the loading and error state.
 * The kind picks the tags given to the confirmation screen, and after a failure the class of the
 * error picks the texts.
 */
import { useAction } from '@core/hooks';
import { UnsettledWriteError } from '@core/service';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { Screen } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { OutOfServiceDateError } from '../../services/errors';
import { CLAIMS_TAGS } from '../../tags';

const { ONLINE_CLAIMS } = CLAIMS_TAGS.ACTIONS;

const CONFIRMATION_TAGS = {
  healthScreening: {
    actionSuccessScreen: CLAIMS_TAGS.STATES.HEALTH_SCREENING_CONFIRMATION,
    submitAnotherMetrics: ONLINE_CLAIMS.HEALTH_SCREENING_SUBMIT_ANOTHER,
    viewSubmittedMetrics: ONLINE_CLAIMS.HEALTH_SCREENING_VIEW_SUBMITTED,
  },
  supplemental: {
    actionSuccessScreen: CLAIMS_TAGS.STATES.SUPPLEMENTAL_CONFIRMATION,
    submitAnotherMetrics: ONLINE_CLAIMS.SUPPLEMENTAL_SUBMIT_ANOTHER,
    viewSubmittedMetrics: ONLINE_CLAIMS.SUPPLEMENTAL_VIEW_SUBMITTED,
  },
};

/** Sends a claim once and opens its confirmation. After a failure the member stays on the filled form. */
export function useSupplementalSubmit(
  kind: keyof typeof CONFIRMATION_TAGS,
  title: string,
  send: () => Promise<unknown>,
) {
  const { content, logger, state } = useClaimsContextOnly();
  const { apiError, confirmation } = content.onlineSupplementalClaim;
  const { endWith, tellFailure } = useSubmissionNavigation();

  const { dismissError, error, loading, run } = useAction(
    async () => {
      // Navigation waits for this call, so a send that rejects never reaches the confirmation and
      // goes to the failure handler instead.
      await state.form.whileSent(send);
      endWith(Screen.ONLINE_SUPPLEMENTAL_CLAIM_CONFIRMATION, { ...confirmation, ...CONFIRMATION_TAGS[kind], title });
    },
    (failure) => {
      logger.error('Supplemental claim submission failed', { error: failure, kind, remote: true });
      tellFailure(failure);
    },
  );

  // This is spread after body and title below, so the texts it holds replace the usual ones. For
  // other errors it is undefined, and spreading undefined adds nothing.
  const unsettled = error instanceof UnsettledWriteError ? content.onlineClaimUnsettled : undefined;
  const body = error instanceof OutOfServiceDateError ? apiError.outOfCoverage : apiError.body;
  return {
    error: error === undefined ? undefined : { body, title: apiError.title, ...unsettled, onDismiss: dismissError },
    isSubmitting: loading,
    submit: run,
  };
}
