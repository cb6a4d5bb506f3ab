import { useClaimsContext } from '../../ClaimsContext';
import { FormCheckBox } from '../../components/form/FormChoices';
import { PatientFields } from '../../components/patient/PatientFields';
import { toPatient } from '../../components/patient/patientForm';
import { useOnlineClaimSubmissionPatientForm } from '../../components/patient/usePatientForm';
import { SubmissionStep } from '../../components/submission/SubmissionStep';
import { Screen } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';

export function OnlineClaimSubmissionPatientSelection() {
  const { content, navigation, setState, state } = useClaimsContext();
  const { toClaims } = useSubmissionNavigation();
  const form = useOnlineClaimSubmissionPatientForm(state.memberContext.profile?.primaryId);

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
