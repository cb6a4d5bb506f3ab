/*
 * Draws the patient step and leaves its state to usePatientSelection. The next button stays
 * disabled until the form is valid, and the newborn checkbox appears just for a new patient.
 */
import { useClaimsContextOnly } from '../../ClaimsContext';
import { FormCheckBox } from '../../components/Form/FormChoices';
import { PatientFields } from '../../components/Patient/PatientFields';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { usePatientSelection } from './usePatientSelection';

export function OnlineClaimSubmissionPatientSelection() {
  const { content } = useClaimsContextOnly();
  const { cancel } = useSubmissionNavigation();
  // The fields, the checkbox and the button share this one form, so they follow the same values.
  const { form, onNextPress } = usePatientSelection();

  return (
    <SubmissionStep
      buttons={[{ disabled: !form.isValid, onPress: onNextPress, title: content.claimForm.next }]}
      cancel={{ onPress: cancel }}
      title={form.texts.title}
    >
      <PatientFields form={form} />
      {form.isNewPatient && <FormCheckBox control={form.control} label={form.texts.isNewborn} name="isNewborn" />}
    </SubmissionStep>
  );
}
