import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useAction } from '@core/hooks';
import { UnsettledWriteError } from '@core/service';

import { CLAIMS_TAGS, type ClaimsParamList, Screen } from '../../../contract';
import { useSubmissionNavigation } from '../../../hooks/useSubmissionNavigation';
import { OutOfServiceDateError } from '../../../services/errors';
import { steps } from '../../../utils/formSteps';
import { useWizard } from '../useWizard';

export function useReimbursement() {
  const { claimsService, content, logger, metrics, state, values } = useWizard();
  const { step } = useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_REIMBURSEMENT_METHOD>>().params;
  const { endWith, tell } = useSubmissionNavigation();
  const [isAcknowledged, setIsAcknowledged] = useState(false);

  const submission = useAction(
    async () => {
      await claimsService.submitClaim(values, steps.attachments.read(state.form) ?? []);
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.SUBMISSION_SUCCESS);
      endWith(Screen.ONLINE_CLAIM_SUBMISSION_RESULT, { isSuccess: true, step });
    },
    (error) => {
      logger.error('error in submit claim', { error, remote: true });
      tell(Screen.ONLINE_CLAIM_SUBMISSION_RESULT, {
        isOutOfService: error instanceof OutOfServiceDateError,
        isSuccess: false,
        isUnsettled: error instanceof UnsettledWriteError,
        step,
      });
    },
  );

  return {
    content: content.onlineClaimSubmissionContactAndReimbursement,
    isAcknowledged,
    isLoading: submission.loading,
    onSubmitPress: () => void submission.run(),
    onUserAcknowledgementPress: () => setIsAcknowledged(!isAcknowledged),
  };
}
