/*
 * Shows the part of the claim form for another hospital stay. The inputs are bound to paths under
 * `hospitalStay` through the `control` that is passed in, so the values stay with the form's owner
 * and this component keeps no state.
 */
import { FormSelect } from '@ui/form';

import { useClaimsContext } from '../../../ClaimsContext';
import { FormLimitedText } from '../../../components/Supplemental/FormLimitedText';
import { FormPicker } from '../../../components/Supplemental/FormPicker';
import type { ClaimValues, SectionProps } from '../claimForm';

const MAX_LENGTH_NATURE_OF_STAY_INPUT = 100;

export function OnlineSupplementalBenefitOtherHospitalStayClaimForm({ control }: SectionProps) {
  const { instanceTypeOptions, labels } =
    useClaimsContext('onlineSupplementalClaim').content.otherHospitalStayClaimForm;
  // One name serves as label key and as form key: `natureOfStay` gives `labels.natureOfStay` and
  // `hospitalStay.natureOfStay`. The `as const` keeps the path a literal type, which the typed
  // `control` can check.
  const field = (name: keyof ClaimValues['hospitalStay']) => ({
    control,
    label: labels[name],
    name: `hospitalStay.${name}` as const,
  });

  return (
    <>
      <FormSelect {...field('instanceType')} items={instanceTypeOptions} />
      <FormLimitedText {...field('natureOfStay')} maxLength={MAX_LENGTH_NATURE_OF_STAY_INPUT} />
      <FormPicker {...field('diagnosisDate')} />
      <FormPicker {...field('symptomsOccurrenceTime')} type="time" />
    </>
  );
}
