/*
 * Sets up the patient form and, once its values are valid, stores the patient and opens the attach
 * file screen.
 */
import { useClaimsContext } from '../../ClaimsContext';
import { toPatient } from '../../components/Patient/patientForm';
import { useOnlineClaimSubmissionPatientForm } from '../../components/Patient/usePatientForm';
import { Screen } from '../../contract';

export function usePatientSelection() {
  const { navigation, setState, state } = useClaimsContext();
  const form = useOnlineClaimSubmissionPatientForm(state.memberContext.profile?.primaryId);

  const goOn = form.handleSubmit((values) => {
    const memberDetails = toPatient(values, form.demographics.members);
    setState({ onlineClaimPatientFormValues: { isNewborn: values.isNewborn, memberDetails } });
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE);
  });

  // `handleSubmit` returns a promise; `void` drops it, so the button gets a plain handler.
  return { form, onNextPress: () => void goOn() };
}
