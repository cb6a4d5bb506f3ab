/*
 * Shows the critical illness part of the claim form. A local helper binds the inputs to paths
 * under `criticalIllness` in the form that owns `control`, and takes their labels from the
 * content. The disease choice is left to `DiseaseCategories`, which writes to the same form
 * through the same `control`, so no answer is held here.
 */
import { FormSelect } from '@ui/form';

import { useClaimsContext } from '../../../ClaimsContext';
import { FormRadio } from '../../../components/Form/FormChoices';
import { FormLimitedText } from '../../../components/Supplemental/FormLimitedText';
import { FormPicker } from '../../../components/Supplemental/FormPicker';
import type { ClaimValues, SectionProps } from '../claimForm';
import { DiseaseCategories } from './DiseaseCategories';

const MAX_LENGTH_NATURE_OF_ILLNESS_INPUT = 100;

export function OnlineSupplementalBenefitCriticalIllnessClaimForm({ control }: SectionProps) {
  const { instanceTypeOptions, labels, yesOrNo } =
    useClaimsContext('onlineSupplementalClaim').content.criticalIllnessClaimForm;
  // Label and path come from one name, so `labels` needs an entry under the form's own key.
  // `treatmentDate`, for example, gives `labels.treatmentDate` and the path
  // `criticalIllness.treatmentDate`.
  const field = (name: keyof ClaimValues['criticalIllness']) => ({
    control,
    label: labels[name],
    name: `criticalIllness.${name}` as const,
  });

  return (
    <>
      <FormSelect {...field('instanceType')} items={instanceTypeOptions} />
      <DiseaseCategories control={control} />
      <FormLimitedText {...field('natureOfIllness')} maxLength={MAX_LENGTH_NATURE_OF_ILLNESS_INPUT} />
      <FormPicker {...field('treatmentDate')} />
      <FormPicker {...field('symptomsOccurrenceTime')} type="time" />
      <FormRadio {...field('hasPreviousSimilarCondition')} items={yesOrNo} />
    </>
  );
}
