/*
 * Holds the answers of the claim type step and moves them into the shared claim state on Next.
 * Answers are kept per form object, and comparing that form with state.form tells whether the
 * shared state still belongs to this step. Next stores the answers first and then navigates by
 * feature flags, except for a test kit already paid through the pharmacy benefit, which is
 * redirected without storing anything.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { formatDate } from '@core/format';
import { useStepValue } from '@core/forms';
import { Claims } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures, type ClaimsParamList, Screen } from '../../contract';
import { useNewSubmission } from '../../hooks/useNewSubmission';
import { newSubmission } from '../../state';
import { toIsoDate } from '../../utils/format';
import { steps } from '../../utils/formSteps';

export interface ClaimTypeAnswers {
  /** Month/day/year. */
  date: string;
  /** The claim has the date by now, and a later step may have corrected it. */
  isDateTaken?: boolean;
  /**
   * Undefined until answered, which is not the same as false: an open question blocks Next.
   */
  isTestKit?: boolean;
  usedPharmacyBenefit?: boolean;
}

export function useClaimType() {
  const { features, metrics, navigation, setState, state } = useClaimsContext();
  const isSubmissionCenter =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE>>().params?.isSubmissionCenter ===
    true;
  // The center's questions have begun the claim, and settled its kind.
  const { documentType } = state;
  const ownSubmission = useNewSubmission(!isSubmissionCenter);
  // useState keeps the form of the first render. If another claim is opened later, state.form
  // changes and this one does not, and the comparisons below rely on that.
  const [form, setForm] = useState(isSubmissionCenter ? state.form : ownSubmission.form);
  const [answers, setAnswers] = useStepValue(steps.claimType, form, { date: '' });
  const { usedPharmacyBenefit } = answers;
  // Once taken, the date is read from the claim, so a correction made in a later step shows here.
  // If state.form is another form by now, the step falls back to its own answer.
  const isDateTaken = answers.isDateTaken === true && state.form === form;
  const date = isDateTaken ? formatDate(state.onlineClaimFormValues.dateOfService) : answers.date;

  const asksClaimType = !isSubmissionCenter && features.isEnabled(ClaimsFeatures.COVID_CLAIM_SUBMISSION);
  // Where the question isn't asked outside the center, this is false rather than undefined, so a
  // date alone is enough to go on.
  const isTestKit = asksClaimType
    ? answers.isTestKit
    : isSubmissionCenter && documentType === Claims.OnlineClaimType.COVID;
  const isPaidAlready = isTestKit === true && usedPharmacyBenefit === true;
  // A test kit with the pharmacy question still open is neither paid already nor answered, so Next
  // waits. With the answer no, the date decides; with yes, isPaidAlready lets the member go on
  // without a date.
  const isAnswered = isTestKit === false || (isTestKit === true && usedPharmacyBenefit === false);

  function goOn() {
    if (features.isEnabled(ClaimsFeatures.CLAIMS_MODERNIZATION)) {
      // Replacing takes this step off the stack, so going back from the verification screen
      // doesn't return to it.
      if (isSubmissionCenter) navigation.replace(Screen.ONLINE_CLAIM_DOCUMENT_VERIFICATION);
      else navigation.navigate(Screen.ONLINE_CLAIM_DOCUMENT_VERIFICATION);
    } else if (features.isEnabled(ClaimsFeatures.INTERNATIONAL_CLAIM_SUBMISSION)) {
      navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_FLOW_SELECTION);
    } else {
      // With neither feature on there is no flow to choose, so the domestic one is preset.
      const flow = Claims.OnlineClaimsSubmissionFlowType.DOMESTIC;
      navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_SERVICE_INFORMATION, { flow, step: 2 });
    }
  }

  function onNextPress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.CLAIM_TYPE_NEXT);
    if (isPaidAlready) {
      navigation.navigate(Screen.ONLINE_CLAIM_PHARMACY_BENEFITS_MANAGER_REDIRECT);
      return;
    }
    // A saved claim may have been opened from here meanwhile.
    const submission =
      state.form === form ? { form, onlineClaimFormValues: state.onlineClaimFormValues } : newSubmission();
    const later = steps.moreAnswers.read(submission.form);
    // Answers already held for a later step carry their own copy of the date. A date newly chosen
    // here has to overwrite it, or that step would bring back the old one.
    if (later && !isDateTaken) steps.moreAnswers.hold(submission.form, { ...later, dateOfService: date });
    const taken = { ...answers, date, isDateTaken: true };
    setAnswers(taken);
    // Held under submission.form, which may be a new form, and so before this step switches to it
    // with setForm.
    steps.claimType.hold(submission.form, taken);
    setForm(submission.form);
    setState({
      ...submission,
      onlineClaimFormValues: {
        ...submission.onlineClaimFormValues,
        dateOfService: toIsoDate(date),
        testKitFlow: isTestKit,
      },
    });
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.LANDING.CLAIMS_HUB_SUBMIT_CLAIMS);
    goOn();
  }

  return {
    asksClaimType,
    canGoOn: isPaidAlready || (isAnswered && date !== ''),
    date,
    isSubmissionCenter,
    isTestKit,
    onNextPress,
    // Clearing the flag makes the chosen date win over the one in the claim until Next is pressed
    // again.
    setDate: (chosen: string) => setAnswers({ ...answers, date: chosen, isDateTaken: false }),
    setIsTestKit: (chosen: boolean) => setAnswers({ ...answers, isTestKit: chosen }),
    setUsedPharmacyBenefit: (chosen: boolean) => setAnswers({ ...answers, usedPharmacyBenefit: chosen }),
    usedPharmacyBenefit,
  };
}
