import { toPatient } from '../../../components/Patient/patientForm';
import { useOnlineClaimSubmissionPatientForm } from '../../../components/Patient/usePatientForm';
import { CLAIMS_TAGS, Screen } from '../../../contract';
import { useWizard } from '../useWizard';

export function usePatientInformationStep() {
  const { metrics, navigation, nextButton, save } = useWizard();
  const form = useOnlineClaimSubmissionPatientForm();
  const { demographics } = form;

  const onNextPress = form.handleSubmit((details) => {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIM_DOMESTIC_PATIENT_INFORMATION_NEXT);
    save({
      memberDetails: { ...demographics, members: { [details.memberUid]: toPatient(details, demographics.members) } },
      memberId: details.memberUid,
      otherEmployerName: details.otherEmployerName,
      otherGroupNumber: details.otherGroupNumber,
      otherInsuranceCompanyName: details.otherInsuranceCompanyName,
      otherInsuranceIndicator: details.otherInsuranceIndicator,
      otherInsurancePolicyNumber: details.otherInsurancePolicyNumber,
    });
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_CONTACT_INFORMATION, { step: 6 });
  });

  return { buttons: nextButton(form.isValid, onNextPress), form };
}
