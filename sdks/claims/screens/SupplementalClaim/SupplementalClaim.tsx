import { type RouteProp, useRoute } from '@react-navigation/native';

import { FormSelect } from '@ui/form';

import { useClaimsContext } from '../../ClaimsContext';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import type { ClaimsParamList, Screen } from '../../contract';
import { isHospitalStay } from './claimForm';
import { ClaimSection } from './ClaimSection';
import { OnlineSupplementalBenefitClaimsFacilityInformation } from './entries/FacilityInformation';
import { OnlineSupplementalBenefitClaimsProviderInformation } from './entries/ProviderInformation';
import { OnlineSupplementalBenefitAccidentalClaimForm } from './sections/AccidentalClaimForm';
import { OnlineSupplementalBenefitCriticalIllnessClaimForm } from './sections/CriticalIllnessClaimForm';
import { OnlineSupplementalBenefitClaimGeneralQuestions } from './sections/GeneralQuestions';
import { OnlineSupplementalBenefitOtherHospitalStayClaimForm } from './sections/OtherHospitalStayClaimForm';
import { OnlineSupplementalBenefitPregnancyClaimForm } from './sections/PregnancyClaimForm';
import { OnlineSupplementalBenefitClaimSelfAttestation } from './sections/SelfAttestation';
import { SupportingDocuments } from './sections/SupportingDocuments';
import { useSupplementalClaim } from './useSupplementalClaim';

export function SupplementalClaim() {
  const params = useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_SUPPLEMENTAL_CLAIM_SUBMISSION>>().params;
  const kind = params.selectedSupplementalClaimType;
  const { content } = useClaimsContext('claimFormDetailPage');
  const { attachments, control, error, isSubmitting, patientItems, sections } = useSupplementalClaim(kind);

  const forms = {
    ACCIDENT_CLAIM_INFO: <OnlineSupplementalBenefitAccidentalClaimForm control={control} />,
    CARE_PROVIDER_INFORMATION: <OnlineSupplementalBenefitClaimsProviderInformation control={control} />,
    CLAIMANT_CERTIFICATION_AND_FRAUD_DISCLAIMER: <OnlineSupplementalBenefitClaimSelfAttestation control={control} />,
    CRITICAL_ILLNESS_CLAIM_INFO: <OnlineSupplementalBenefitCriticalIllnessClaimForm control={control} />,
    FACILITY_INFORMATION: (
      <OnlineSupplementalBenefitClaimsFacilityInformation control={control} isRequired={isHospitalStay(kind)} />
    ),
    GENERAL_QUESTIONS: <OnlineSupplementalBenefitClaimGeneralQuestions control={control} />,
    OTHER_HOSPITAL_STAY_CLAIM_INFO: <OnlineSupplementalBenefitOtherHospitalStayClaimForm control={control} />,
    PREGNANCY_CLAIM_INFO: <OnlineSupplementalBenefitPregnancyClaimForm control={control} />,
    SUPPORTING_DOCUMENT: <SupportingDocuments attachments={attachments} />,
  };

  return (
    <SubmissionStep description={content.description} error={error} title={content.titles[kind]}>
      <FormSelect
        control={control}
        items={patientItems}
        label={content.patient}
        name="memberId"
        placeholder={content.patientPlaceholder}
        testID="claims.onlineSupplementalBenefitClaimSubmission.patientSelect"
      />
      {sections.map((section) => (
        <ClaimSection key={section.type} isSubmitting={isSubmitting} section={section}>
          {forms[section.type]}
        </ClaimSection>
      ))}
    </SubmissionStep>
  );
}
