/*
 * A phone field for the auth forms, whose keyboard, mask and autofill settings follow the caller's
 * props and so can't be overridden by them.
 */
import type { FieldValues } from 'react-hook-form';

import { PHONE_MASK } from '@core/format';
import type { FormInputProps } from '@ui/form';

import { AuthInput } from './AuthInput';

export function FormPhone<Values extends FieldValues>(props: FormInputProps<Values>) {
  return (
    <AuthInput
      {...props}
      autoComplete="tel"
      keyboardType="phone-pad"
      mask={PHONE_MASK}
      returnKeyType="done"
      textContentType="telephoneNumber"
    />
  );
}
