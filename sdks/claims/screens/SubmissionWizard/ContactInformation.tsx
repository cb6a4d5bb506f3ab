import { PatientContactInformation } from '../../components/contact/PatientContactInformation';
import { usePatientContactInformation } from '../../components/contact/usePatientContactInformation';
import { SubmissionStep } from '../../components/submission/SubmissionStep';
import { Screen } from '../../contract';
import { useWizard } from './useWizard';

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
