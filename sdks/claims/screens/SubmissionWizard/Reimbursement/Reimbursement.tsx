import { CheckBoxField } from '../../../components/Form/FormChoices';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { ReimbursementMethod } from './ReimbursementMethod';
import { useReimbursement } from './useReimbursement';

export function OnlineClaimsSubmissionReimbursement() {
  const { content, isAcknowledged, isLoading, onSubmitPress, onUserAcknowledgementPress } = useReimbursement();
  const { contactAndReimbursement, contactAndReimbursementHeader } = content;

  return (
    <SubmissionStep
      buttons={[
        {
          disabled: !isAcknowledged,
          loading: isLoading,
          onPress: onSubmitPress,
          title: contactAndReimbursement.submit,
        },
      ]}
      title={contactAndReimbursementHeader.lastStepTitle}
    >
      <ReimbursementMethod />
      <CheckBoxField
        checked={isAcknowledged}
        label={contactAndReimbursementHeader.userAcknowledgementDisclaimer}
        onPress={onUserAcknowledgementPress}
      />
    </SubmissionStep>
  );
}
