import { useState } from 'react';

import { useStepValue } from '@core/forms';

import { useClaimsContext } from '../../ClaimsContext';
import { getContactOnRecord } from '../../components/Contact/contactForm';
import { usePatientContactInformation } from '../../components/Contact/usePatientContactInformation';
import { CLAIMS_TAGS, type ContactInformation } from '../../contract';
import { useOptionalDemographics } from '../../hooks/useMemberDemographics';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useSubmitClaim } from '../../hooks/useSubmitClaim';
import { steps } from '../../utils/formSteps';

export function useContactReimbursement() {
  const { content, metrics, state } = useClaimsContext('onlineClaimSubmissionContactAndReimbursement');
  const demographics = useOptionalDemographics();
  const form = usePatientContactInformation(demographics);
  const { isLoading, onErrorDismiss, submitApiError, unsettled, validateDuplicateAndSubmitClaim } = useSubmitClaim();
  const { cancel } = useSubmissionNavigation();
  // What is typed for want of a record stays when that can be read after all.
  const [wantsToEdit, setWantsToEdit] = useStepValue(steps.editsContact, state.form, !demographics);
  const [isAcknowledged, setIsAcknowledged] = useState(false);
  const isEditing = wantsToEdit || !demographics;

  const submit = (contactInformation?: ContactInformation) =>
    void validateDuplicateAndSubmitClaim({ contactInformation });

  function onEditToggle() {
    setWantsToEdit(!wantsToEdit);
    setIsAcknowledged(false);
  }

  function leave() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.REIMBURSEMENT_METHOD_CANCEL);
    cancel();
  }

  return {
    canSubmit: isAcknowledged && (!isEditing || form.isValid),
    contact: getContactOnRecord(demographics),
    content,
    error: submitApiError && { ...content.apiError, ...unsettled, onDismiss: onErrorDismiss },
    form,
    isAcknowledged,
    isEditing,
    isLoading,
    onCancelPress: isEditing && demographics ? onEditToggle : leave,
    onEditToggle,
    onSubmitPress: () => (isEditing ? form.submit(submit) : submit()),
    onUserAcknowledgementPress: () => setIsAcknowledged(!isAcknowledged),
  };
}
