import { useScopedClaimsContext } from '../../../ClaimsContext';
import { FormRadio, FormSelect } from '../../../components/form/FormChoices';
import { FormPicker } from '../../../components/supplemental/FormPicker';
import type { ClaimValues, SectionProps } from '../claimForm';

export function OnlineSupplementalBenefitPregnancyClaimForm({ control }: SectionProps) {
  const { deliveryTypeOptions, instanceTypeOptions, labels, yesOrNo } =
    useScopedClaimsContext('onlineSupplementalClaim').content.pregnancyClaimForm;
  const field = (name: keyof ClaimValues['pregnancy'], label: string, suffix?: string) => ({
    control,
    label,
    name: `pregnancy.${name}` as const,
    testID: suffix && `claims.onlineSupplementalBenefitPregnancyClaimForm.${suffix}`,
  });

  return (
    <>
      <FormSelect {...field('instanceType', labels.firstClaim, 'instanceTypeSelect')} items={instanceTypeOptions} />
      <FormPicker
        {...field('symptomsOccurrenceTime', labels.symptomsOccurrenceTime, 'diagnosisDateInput')}
        type="time"
      />
      <FormPicker {...field('dateOfPregnancy', labels.pregnancyDate, 'pregnancyDateInput')} />
      <FormRadio {...field('hasBeenPregnantBefore', labels.hasBeenPregnantBefore)} items={yesOrNo} />
      <FormPicker {...field('dateOfDelivery', labels.deliveryDate, 'deliveryDateInput')} />
      <FormPicker {...field('firstDayOfLastPeriod', labels.firstDayOfLastPeriod, 'firstDayOfLastPeriodInput')} />
      <FormSelect
        {...field('expectedTypeOfDelivery', labels.deliveryType, 'deliveryTypeSelect')}
        items={deliveryTypeOptions}
      />
      <FormRadio {...field('hasPregnancyComplications', labels.hasPregnancyComplications)} items={yesOrNo} />
    </>
  );
}
