import type { FieldValues } from 'react-hook-form';
import { z } from 'zod';

import { PHONE_MASK } from '@core/format';
import { isPhoneNumberInvalid } from '@core/validators';
import type { FormInputProps } from '@ui/form';

import { AuthInput } from './AuthInput';

export function phoneRule(required: string, invalid: string) {
  return z
    .string()
    .trim()
    .min(1, required)
    .refine((value) => !isPhoneNumberInvalid(value), invalid);
}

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
