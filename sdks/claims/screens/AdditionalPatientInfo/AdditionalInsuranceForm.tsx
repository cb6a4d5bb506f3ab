/*
 * Draws the fields that one type of insurance needs, in the order that INSURANCE_FIELDS gives
 * them, followed by the form's refusal. The form itself belongs to the modal, which passes in its
 * `control`, so the values outlive this component when the level changes.
 */
import type { Control } from 'react-hook-form';
import { View } from 'react-native';

import type { Profile } from '@core/models';
import { FormRefusal } from '@ui/form';

import { useClaimsContext } from '../../ClaimsContext';
import { FormDate } from '../../components/Form/DateField';
import { FormRadio } from '../../components/Form/FormChoices';
import { FormText } from '../../components/Form/FormText';
import { INSURANCE_FIELDS, type InsuranceField, type InsuranceValues, isDateField } from './insuranceForm';

interface FormProps {
  control: Control<InsuranceValues, unknown>;
  insuranceType: Profile.AdditionInsuranceType;
}

export function AdditionalInsuranceForm({ control, insuranceType }: FormProps) {
  const { content, styles } = useClaimsContext('additionalInsuranceForm');

  // The field name alone decides the control: the policy type and the relationship are radio
  // groups, the names that isDateField knows are dates, and the rest is plain text.
  function renderField(name: InsuranceField) {
    const field = { control, label: content.labels[name], name };
    if (name === 'policyType') return <FormRadio key={name} {...field} items={content.policyTypes} />;
    if (name === 'subscriberRelationship') return <FormRadio key={name} {...field} items={content.relationships} />;
    return isDateField(name) ? <FormDate key={name} {...field} wheels /> : <FormText key={name} {...field} />;
  }

  return (
    <View style={styles.container}>
      {INSURANCE_FIELDS[insuranceType].map(renderField)}
      <FormRefusal control={control} />
    </View>
  );
}
