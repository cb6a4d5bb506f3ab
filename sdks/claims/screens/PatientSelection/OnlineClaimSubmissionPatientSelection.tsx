/*
 * Lets the member choose or enter the patient as step 1 of the submission. The form's values are
 * turned into a patient with the help of the known members, stored in the claims state, and then
 * the attach file screen opens.
 */
import { useClaimsContext } from '../../ClaimsContext';
import { FormCheckBox } from '../../components/Form/FormChoices';
import { PatientFields } from '../../components/Patient/PatientFields';
import { toPatient } from '../../components/Patient/patientForm';
import { useOnlineClaimSubmissionPatientForm } from '../../components/Patient/usePatientForm';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { Screen } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';

export function OnlineClaimSubmissionPatientSelection() {
  const { content, navigation, setState, state } = useClaimsContext();
  const { toClaims } = useSubmissionNavigation();
  // The profile may be absent, in which case the form is set up without a primary id.
  const form = useOnlineClaimSubmissionPatientForm(state.memberContext.profile?.primaryId);

  // `handleSubmit` runs this callback with values that passed validation; otherwise nothing is
  // stored and the member stays on this screen.
  const onNextPress = form.handleSubmit((values) => {
    const memberDetails = toPatient(values, form.demographics.members);
    setState({ onlineClaimPatientFormValues: { isNewborn: values.isNewborn, memberDetails } });
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE);
  });

  return (
    <SubmissionStep
      buttons={[{ disabled: !form.isValid, onPress: () => void onNextPress(), title: content.claimForm.next }]}
      cancel={{ onPress: toClaims }}
      step={1}
      title={form.texts.title}
    >
      <PatientFields form={form} />
      {form.isNewPatient && <FormCheckBox control={form.control} label={form.texts.isNewborn} name="isNewborn" />}
    </SubmissionStep>
  );
}
