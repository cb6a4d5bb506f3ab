/*
 * Sets up the form for choosing the patient of a claim. The members become dropdown items, the
 * preferred member is looked up among them to give the starting choice, and the form is tied to
 * the claim's shared form state under the patient step.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useWatch } from 'react-hook-form';

import { useStepForm } from '@core/forms';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { NEW_PATIENT_ID } from '../../contract';
import { useMemberDemographics } from '../../hooks/useMemberDemographics';
import { steps } from '../../utils/formSteps';
import { emptyPatientForm, getMemberDropdownItems, getPatientInformationValidationSchema } from './patientForm';

export function useOnlineClaimSubmissionPatientForm(preferredMemberUid?: string) {
  const { content, state } = useClaimsContextOnly();
  const demographics = useMemberDemographics();
  const texts = content.onlineClaimsSubmittingPatientInfo.medical;
  const memberItems = getMemberDropdownItems(demographics.members, texts.newPatientLabel);
  // A preferred uid that is absent or not among the items falls back to NEW_PATIENT_ID, so an
  // unknown member is never preselected.
  const memberUid = memberItems.find(({ value }) => value === preferredMemberUid)?.value ?? NEW_PATIENT_ID;

  const { control, formState, handleSubmit } = useStepForm(steps.patient, state.form, {
    defaultValues: { ...emptyPatientForm, memberUid },
    mode: 'all',
    resolver: zodResolver(getPatientInformationValidationSchema(content)),
  });
  // Watched, not read once, so that isNewPatient and hasOtherInsurance follow the answers as they
  // change.
  const [chosen, hasOtherInsurance] = useWatch({ control, name: ['memberUid', 'otherInsuranceIndicator'] });

  return {
    control,
    demographics,
    handleSubmit,
    hasOtherInsurance,
    isNewPatient: chosen === NEW_PATIENT_ID,
    isValid: formState.isValid,
    memberItems,
    texts,
  };
}

export type PatientForm = ReturnType<typeof useOnlineClaimSubmissionPatientForm>;
