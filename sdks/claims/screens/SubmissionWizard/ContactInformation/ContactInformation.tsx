import { PatientContactInformation } from '../../../components/Contact/PatientContactInformation';
import { usePatientContactInformation } from '../../../components/Contact/usePatientContactInformation';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { Screen } from '../../../contract';
import { useOptionalDemographics } from '../../../hooks/useMemberDemographics';
import { steps } from '../../../utils/formSteps';
import { useWizard } from '../useWizard';

export function OnlineClaimSubmissionContactInformation() {
  const { content, navigation, nextButton, save, state } = useWizard();
  const form = usePatientContactInformation(useOptionalDemographics());

  const onNextPress = () =>
    form.submit((details) => {
      // What was not edited may still be corrected on record before the claim is sent.
      save({ contactInformation: steps.contact.read(state.form) && details });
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
