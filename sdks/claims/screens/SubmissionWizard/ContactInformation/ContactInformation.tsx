import { PatientContactInformation } from '../../../components/Contact/PatientContactInformation';
import { usePatientContactInformation } from '../../../components/Contact/usePatientContactInformation';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { Screen } from '../../../contract';
import { useWizard } from '../useWizard';

export function OnlineClaimSubmissionContactInformation() {
  const { content, navigation, nextButton, save, values } = useWizard();
  const form = usePatientContactInformation(values.memberDetails);

  const onNextPress = () =>
    form.submit((contactInformation) => {
      save({ contactInformation });
      navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_REIMBURSEMENT_METHOD, { step: 7 });
    });

  return (
    <SubmissionStep
      buttons={nextButton(form.isValid, onNextPress)}
      title={content.onlineClaimsSubmittingPatientContactInfo.medical.title}
    >
      <PatientContactInformation form={form} />
    </SubmissionStep>
  );
}
