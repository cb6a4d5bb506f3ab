/*
 * Renders the email and phone inputs, bound by name to the form that BookingForm provides. Both
 * are locked when a visit is moved, as the reschedule request carries neither of them.
 */
import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';

import { FormInput } from '@ui/form';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useBookingContext } from '../Booking/BookingProviderContext';
import type { BookingFormValues } from './useBookingForm';

/**
 * Ten blanks and two dashes make 12 characters, which is also the input's maxLength: 212-555-0142
 * just fits. A limit of 10 would cut off the last two digits.
 */
const PHONE_MASK = '___-___-____';

/** Where the provider's office reaches the member. */
export function PatientInfoForm() {
  const { content, styles, testId } = useProviderFinderContext('patientInfoForm');
  const { isRescheduled } = useBookingContext();
  // The field names must be keys of the form's schema, and setFocus finds the phone input by the
  // same name. Submitting the email moves on to it; submitBehavior "submit" keeps the email input
  // from blurring first, so the keyboard can stay up.
  const { control, setFocus } = useFormContext<BookingFormValues>();

  return (
    <View style={styles.container}>
      <FormInput
        autoCapitalize="none"
        control={control}
        disabled={isRescheduled}
        keyboardType="email-address"
        label={content.emailLabel}
        name="email"
        onSubmitEditing={() => setFocus('phoneNumber')}
        placeholder={content.emailPlaceholder}
        required
        returnKeyType="next"
        submitBehavior="submit"
        testID={testId('email')}
        textContentType="emailAddress"
      />
      <FormInput
        autoComplete="tel"
        control={control}
        disabled={isRescheduled}
        focusOnError
        keyboardType="phone-pad"
        label={content.phoneLabel}
        mask={PHONE_MASK}
        maxLength={PHONE_MASK.length}
        name="phoneNumber"
        placeholder={content.phonePlaceholder}
        required
        returnKeyType="done"
        testID={testId('phone')}
        textContentType="telephoneNumber"
      />
    </View>
  );
}
