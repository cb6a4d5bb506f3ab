import { OtherInsuranceFields, PatientFields } from '../../../components/Patient/PatientFields';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { usePatientInformationStep } from './usePatientInformation';

export function OnlineClaimSubmissionPatientInformation() {
  const { buttons, form } = usePatientInformationStep();

  return (
    <SubmissionStep buttons={buttons} title={form.texts.title}>
      <PatientFields form={form} />
      <OtherInsuranceFields form={form} />
    </SubmissionStep>
  );
}
