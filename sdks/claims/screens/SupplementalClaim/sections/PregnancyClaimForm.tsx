/*
 * Shows the pregnancy part of the claim form, with its inputs bound to paths under `pregnancy` in
 * the form that owns `control`. Unlike a form whose labels share the names of its values, this one
 * passes the label and the test id suffix by hand. All answers stay in the form, and none of the
 * inputs depends on another here.
 */
import { FormSelect } from '@ui/form';

import { useClaimsContext } from '../../../ClaimsContext';
import { FormRadio } from '../../../components/Form/FormChoices';
import { FormPicker } from '../../../components/Supplemental/FormPicker';
import type { ClaimValues, SectionProps } from '../claimForm';

const testId = (suffix: string) => `claims.onlineSupplementalBenefitPregnancyClaimForm.${suffix}`;

export function OnlineSupplementalBenefitPregnancyClaimForm({ control }: SectionProps) {
  const { deliveryTypeOptions, instanceTypeOptions, labels, yesOrNo } =
    useClaimsContext('onlineSupplementalClaim').content.pregnancyClaimForm;
  // The label is an argument because the content keys differ from the form keys: `dateOfPregnancy`
  // is labelled by `labels.pregnancyDate`, and `instanceType` by `labels.firstClaim`. Without a
  // suffix, as for the two radios, `testID` is undefined. The suffixes do not follow the form keys
  // either, so renaming a form key leaves the test ids as they are.
  const field = (name: keyof ClaimValues['pregnancy'], label: string, suffix?: string) => ({
    control,
    label,
    name: `pregnancy.${name}` as const,
    testID: suffix && testId(suffix),
  });

  return (
    <>
      <FormSelect {...field('instanceType', labels.firstClaim, 'instanceTypeSelect')} items={instanceTypeOptions} />
      <FormPicker
        {...field('symptomsOccurrenceTime', labels.symptomsOccurrenceTime, 'diagnosisDateInput')}
        buttonTestID={testId('timePickerButton')}
        type="time"
      />
      <FormPicker
        {...field('dateOfPregnancy', labels.pregnancyDate, 'pregnancyDateInput')}
        buttonTestID={testId('timePickerButton')}
      />
      <FormRadio {...field('hasBeenPregnantBefore', labels.hasBeenPregnantBefore)} items={yesOrNo} />
      <FormPicker
        {...field('dateOfDelivery', labels.deliveryDate, 'deliveryDateInput')}
        buttonTestID={testId('timePickerButton')}
      />
      <FormPicker
        {...field('firstDayOfLastPeriod', labels.firstDayOfLastPeriod, 'firstDayOfLastPeriodInput')}
        buttonTestID={testId('firstDayOfLastPeriodButton')}
      />
      <FormSelect
        {...field('expectedTypeOfDelivery', labels.deliveryType, 'deliveryTypeSelect')}
        items={deliveryTypeOptions}
      />
      <FormRadio {...field('hasPregnancyComplications', labels.hasPregnancyComplications)} items={yesOrNo} />
    </>
  );
}
