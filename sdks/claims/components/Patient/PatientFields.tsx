/*
 * Draws the patient part of the claim form in two blocks, the patient and any other insurance.
 * Both work on the same form object, whose `control` holds the values and whose flags decide which
 * fields appear. Choosing a covered member hides the fields for a new patient.
 */
import { FormSelect } from '@ui/form';

import { useClaimsContext } from '../../ClaimsContext';
import { FormDate } from '../Form/DateField';
import { FormRadio } from '../Form/FormChoices';
import { FormText } from '../Form/FormText';
import type { PatientForm } from './usePatientForm';

/**
 * Each name is both a key of the form values and the key of its label, so the two must match. The
 * order here is the order on screen.
 */
const NAME_FIELDS = ['firstName', 'middleInitial', 'lastName'] as const;
const INSURANCE_FIELDS = [
  'otherInsuranceCompanyName',
  'otherInsurancePolicyNumber',
  'otherGroupNumber',
  'otherEmployerName',
] as const;

export function PatientFields({ form: { control, isNewPatient, memberItems, texts } }: { form: PatientForm }) {
  return (
    <>
      <FormSelect control={control} items={memberItems} label={texts.patient} name="memberUid" placeholder={null} />
      {isNewPatient && (
        <>
          {NAME_FIELDS.map((name) => (
            <FormText key={name} autoCapitalize="words" control={control} label={texts[name]} name={name} />
          ))}
          <FormDate control={control} label={texts.dateOfBirth} name="dateOfBirth" wheels />
          <FormRadio control={control} items={texts.genders} label={texts.gender} name="gender" />
        </>
      )}
    </>
  );
}

/**
 * The first question is always shown, and the insurance fields follow only when
 * `hasOtherInsurance` is set.
 */
export function OtherInsuranceFields({ form: { control, hasOtherInsurance, texts } }: { form: PatientForm }) {
  const { yesOrNo } = useClaimsContext('claimForm').content;
  return (
    <>
      <FormRadio control={control} items={yesOrNo} label={texts.otherInsurance} name="otherInsuranceIndicator" />
      {hasOtherInsurance &&
        INSURANCE_FIELDS.map((name) => <FormText key={name} control={control} label={texts[name]} name={name} />)}
    </>
  );
}
