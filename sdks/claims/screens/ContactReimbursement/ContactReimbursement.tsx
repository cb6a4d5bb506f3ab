import { PatientContactInformation } from '../../components/Contact/PatientContactInformation';
import { CheckBoxField } from '../../components/Form/FormChoices';
import { ContactAndReimbursement } from '../../components/Reimbursement/ContactAndReimbursement';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { PatientInformation } from './PatientInformation';
import { useContactReimbursement } from './useContactReimbursement';

export function OnlineClaimsSubmissionContactAndReimbursement() {
  const { content, isLoading, ...step } = useContactReimbursement();
  const { cancel, submit } = content.contactAndReimbursement;
  const { title, userAcknowledgementDisclaimer } = content.contactAndReimbursementHeader;

  return (
    <SubmissionStep
      buttons={[{ disabled: !step.canSubmit, loading: isLoading, onPress: step.onSubmitPress, title: submit }]}
      cancel={{ disabled: isLoading, label: cancel, onPress: step.onCancelPress }}
      error={step.error}
      step={4}
      title={title}
    >
      {step.isEditing ? (
        <PatientContactInformation form={step.form} />
      ) : (
        <PatientInformation contact={step.contact} disabled={isLoading} onEditToggle={step.onEditToggle} />
      )}
      <ContactAndReimbursement />
      <CheckBoxField
        checked={step.isAcknowledged}
        label={userAcknowledgementDisclaimer}
        onPress={step.onUserAcknowledgementPress}
      />
    </SubmissionStep>
  );
}
