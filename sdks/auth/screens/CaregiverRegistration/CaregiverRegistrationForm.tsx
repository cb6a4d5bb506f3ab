import type { Control } from 'react-hook-form';

import { formatDateInput } from '@core/format';
import { US_STATES_EN } from '@core/models';

import { useAuthContextOnly } from '../../AuthContext';
import { FormInput } from '../../components/FormInput';
import { FormPhone } from '../../components/FormPhone';
import { FormSelect } from '../../components/FormSelect';
import type { CaregiverValues } from './caregiverRegistrationSchema';

export function CaregiverRegistrationForm({ control }: { control: Control<CaregiverValues> }) {
  const { content } = useAuthContextOnly();
  const labels = content.caregiver.registration;
  const field = (id: string, label: string) => ({ control, label, testID: `registration.caregiver.${id}` });

  return (
    <>
      <FormInput
        {...field('firstName', labels.firstName)}
        autoComplete="name"
        name="firstName"
        textContentType="name"
      />
      <FormInput
        {...field('lastName', labels.lastName)}
        autoComplete="family-name"
        name="lastName"
        textContentType="familyName"
      />
      <FormInput
        {...field('dateOfBirth', labels.dateOfBirth)}
        format={formatDateInput}
        keyboardType="numbers-and-punctuation"
        maxLength={10}
        name="dateOfBirth"
        placeholder={content.register.validateMemberInfo.placeholders.dateOfBirth}
      />
      <FormPhone {...field('phoneNumber', labels.phoneNumber)} name="phoneNumber" />
      <FormInput
        {...field('streetAddress1', labels.address)}
        autoComplete="street-address"
        name="address.streetAddress1"
        textContentType="streetAddressLine1"
      />
      <FormInput
        {...field('streetAddress2', labels.optionalAddress)}
        autoComplete="street-address"
        name="address.streetAddress2"
        required={false}
        textContentType="streetAddressLine2"
      />
      <FormInput
        {...field('city', labels.city)}

        name="address.city"
        textContentType="addressCity"
      />
      <FormSelect
        {...field('state', labels.state)}
        doneText={labels.pickerDone}
        items={US_STATES_EN}
        name="address.state"
        pickerTitle={labels.statePickerTitle}
        placeholder={labels.statePickerPlaceholder}
      />
      <FormInput
        {...field('zipCode', labels.zip)}
        autoComplete="postal-code"
        keyboardType="number-pad"
        maxLength={5}
        name="address.zipCode"
        returnKeyType="done"
        textContentType="postalCode"
      />
    </>
  );
}
