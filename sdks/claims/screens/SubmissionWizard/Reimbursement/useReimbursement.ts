import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useAction } from '@core/hooks';

import { CLAIMS_TAGS, type ClaimsParamList, Screen } from '../../../contract';
import { useSubmissionNavigation } from '../../../hooks/useSubmissionNavigation';
import { steps } from '../../../utils/formSteps';
import { useWizard } from '../useWizard';

export function useReimbursement() {
  const { claimsService, content, logger, metrics, state, values } = useWizard();
  const { step } = useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_REIMBURSEMENT_METHOD>>().params;
  const { endWith, tellFailure } = useSubmissionNavigation();
  const [isAcknowledged, setIsAcknowledged] = useState(false);

  const submission = useAction(
    async () => {
      const { form } = state;
      await form.whileSent(() => claimsService.submitClaim(values, steps.attachments.read(form) ?? []));
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.SUBMISSION_SUCCESS);
      endWith(Screen.ONLINE_CLAIM_SUBMISSION_RESULT, { isSuccess: true, step });
    },
    (error) => {
      logger.error('error in submit claim', { error, remote: true });
      tellFailure(error, step);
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
