import { useLayoutEffect, useState } from 'react';

import { Claims } from '@core/models';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { Screen } from '../../contract';
import { useFreshSubmission } from '../../hooks/useFreshSubmission';
import { emptySubmission } from '../../state';
import { getFirstStep } from '../../utils/firstStep';
import { OnlineClaimsSubmissionClaimType } from '../ClaimType/ClaimType';
import { OnlineClaimSubmissionFlowSelection } from '../SubmissionWizard/FlowSelection/FlowSelection';
import { ServiceInformation } from '../SubmissionWizard/ServiceInformation/ServiceInformation';

/** The way in for a member without the submission center. */
export function OnlineClaimsSubmissionLanding() {
  const { features, setState, state } = useClaimsContextOnly();
  const [found] = useState(state.onlineClaimFormValues);
  useLayoutEffect(() => setState(emptySubmission), [setState]);
  useFreshSubmission();

  // The first step would begin with the answers of the claim before.
  const isEmptied = found === emptySubmission.onlineClaimFormValues || found !== state.onlineClaimFormValues;
  if (!isEmptied) return null;

  switch (getFirstStep(features)) {
    case Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE:
      return <OnlineClaimsSubmissionClaimType />;
    case Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION:
      return <OnlineClaimSubmissionFlowSelection />;
    case Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION:
      return <ServiceInformation flow={Claims.OnlineClaimsSubmissionFlowType.DOMESTIC} step={2} />;
  }
}
