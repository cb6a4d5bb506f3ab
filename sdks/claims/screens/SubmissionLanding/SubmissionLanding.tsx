/*
 * Opens the first step of a claim, which the enabled features determine. The landing waits for
 * useFreshSubmission before it mounts that step, since mounting it also runs the hook that begins
 * a new submission.
 */
import { Claims } from '@core/models';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { Screen } from '../../contract';
import { useFreshSubmission } from '../../hooks/useFreshSubmission';
import { useNewSubmission } from '../../hooks/useNewSubmission';
import { getFirstStep } from '../../utils/firstStep';
import { OnlineClaimsSubmissionClaimType } from '../ClaimType/ClaimType';
import { OnlineClaimSubmissionFlowSelection } from '../SubmissionWizard/FlowSelection/FlowSelection';
import { ServiceInformation } from '../SubmissionWizard/ServiceInformation/ServiceInformation';

function FirstStep() {
  const firstStep = getFirstStep(useClaimsContextOnly().features);
  // The condition is passed as an argument because a hook has to be called on every render.
  useNewSubmission(firstStep !== Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE);

  switch (firstStep) {
    // This step is opened from elsewhere, too, and begins its claim itself.
    case Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE:
      return <OnlineClaimsSubmissionClaimType />;
    case Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION:
      return <OnlineClaimSubmissionFlowSelection />;
    case Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION:
      // No flow is selected ahead of this step when it comes first, so the flow and the step
      // number are given here.
      return <ServiceInformation flow={Claims.OnlineClaimsSubmissionFlowType.DOMESTIC} step={2} />;
  }
}

/** The way in for a member without the submission center. */
export const OnlineClaimsSubmissionLanding = () => useFreshSubmission() && <FirstStep />;
