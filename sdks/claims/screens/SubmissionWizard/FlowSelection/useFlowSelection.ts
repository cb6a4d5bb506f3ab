import { useLayoutEffect } from 'react';

import { useStepValue } from '@core/forms';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Claims } from '@core/models';

import { CLAIMS_TAGS, Screen } from '../../../contract';
import { useTestKitCheck } from '../../../hooks/useTestKitCheck';
import { steps } from '../../../utils/formSteps';
import { useWizard } from '../useWizard';

const { DOMESTIC, INTERNATIONAL } = Claims.OnlineClaimsSubmissionFlowType;
const { ACTIONS, STATES } = CLAIMS_TAGS;

export function useOnlineClaimSubmissionFlowSelection() {
  const { content, metrics, navigation, nextButton, state } = useWizard();
  const { domesticClaimHeaderTitle, flowSelection, headerTitle, internationalClaimHeaderTitle } =
    content.onlineClaimsSubmission;
  const texts = useTestKitCheck(flowSelection.medical, flowSelection.testKit).updatedContent;
  const [claimType, setClaimType] = useStepValue(steps.flow, state.form, undefined);
  useAnalyticsOnFocus({ tag: STATES.ONLINE_CLAIM_SELECT_CLAIM_TYPE });

  const titles = { [DOMESTIC]: domesticClaimHeaderTitle, [INTERNATIONAL]: internationalClaimHeaderTitle };
  const screenTitle = claimType ? titles[claimType] : headerTitle;
  useLayoutEffect(() => navigation.setOptions({ title: screenTitle }), [navigation, screenTitle]);

  function onClaimTypeChange(flow: Claims.OnlineClaimsSubmissionFlowType) {
    const isDomestic = flow === DOMESTIC;
    setClaimType(flow);
    metrics.trackAction(
      isDomestic
        ? ACTIONS.ONLINE_CLAIM_SELECT_DOMESTIC_CLAIM_OPTION
        : ACTIONS.ONLINE_CLAIM_SELECT_INTERNATIONAL_CLAIM_OPTION,
    );
  }

  function onNextPress() {
    if (!claimType) return;
    metrics.trackAction(ACTIONS.ONLINE_CLAIM_SELECT_CLAIM_NEXT);
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION, { flow: claimType, step: 2 });
  }

  return {
    buttons: nextButton(claimType !== undefined, onNextPress),
    claimType,
    flows: [DOMESTIC, INTERNATIONAL].map((value) => ({ label: texts[value], value })),
    onClaimTypeChange,
    title: texts.title,
  };
}
