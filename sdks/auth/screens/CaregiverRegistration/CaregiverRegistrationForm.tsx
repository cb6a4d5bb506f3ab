/*
 * Lays out the caregiver's input fields and binds each to the form whose control is passed in. It
 * holds no state: values, validation and errors belong to the form, while labels come from the
 * auth content. The name props are paths into CaregiverValues, so address fields use a nested path
 * such as address.city.
 */
import type { Control } from 'react-hook-form';

import { US_STATES_EN } from '@core/models';
import { CITY_AUTOFILL } from '@platform/autofill';
import { DATE_INPUT, FormSelect } from '@ui/form';

import { useAuthContextOnly } from '../../AuthContext';
import { AuthInput } from '../../components/AuthInput';
import { FormPhone } from '../../components/FormPhone';
import type { CaregiverValues } from './caregiverRegistrationSchema';

/**
 * The input limits mirror the schema: streetAddress2 is the field marked as not required, because
 * its rule accepts an empty string, and zipCode stops at 5 characters, because its rule wants
 * exactly five digits.
 */
export function CaregiverRegistrationForm({ control }: { control: Control<CaregiverValues> }) {
  const { content } = useAuthContextOnly();
  const labels = content.caregiver.registration;
  // Builds the props common to the fields. The id only shapes the test ID and stays flat: 'city'
  // gives registration.caregiver.city although the form path is address.city. It is spread first,
  // so props written after it win.
  const field = (id: string, label: string) => ({ control, label, testID: `registration.caregiver.${id}` });

  return (
    <>
      <AuthInput
        {...field('firstName', labels.firstName)}
        autoComplete="given-name"
        name="firstName"
        textContentType="givenName"
      />
      <AuthInput
        {...field('lastName', labels.lastName)}
        autoComplete="family-name"
        name="lastName"
        textContentType="familyName"
      />
      <AuthInput
        {...field('dateOfBirth', labels.dateOfBirth)}
        {...DATE_INPUT}
        keyboardType="numbers-and-punctuation"
        name="dateOfBirth"
        placeholder={content.register.validateMemberInfo.placeholders.dateOfBirth}
      />
      <FormPhone {...field('phoneNumber', labels.phoneNumber)} name="phoneNumber" />
      <AuthInput
        {...field('streetAddress1', labels.address)}
        autoComplete="street-address"
        name="address.streetAddress1"
        textContentType="streetAddressLine1"
      />
      <AuthInput
        {...field('streetAddress2', labels.optionalAddress)}
        autoComplete="street-address"
        name="address.streetAddress2"
        required={false}
        textContentType="streetAddressLine2"
      />
      <AuthInput
        {...field('city', labels.city)}
        autoComplete={CITY_AUTOFILL}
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
        required
      />
      <AuthInput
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
