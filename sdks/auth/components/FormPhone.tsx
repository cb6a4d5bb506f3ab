import { useController, type Control, type FieldPathByValue, type FieldValues } from 'react-hook-form';
import { z } from 'zod';

import { isPhoneNumberInvalid } from '@core/validators';
import { Field, TextInputMasked } from '@ui';

const MASK = '(___) ___-____';

export const digitsOf = (phoneNumber: string) => phoneNumber.replace(/\D/g, '');

export function phoneRule(required: string, invalid: string) {
  return z
    .string()
    .trim()
    .min(1, required)
    .refine((value) => !isPhoneNumberInvalid(value), invalid);
}

interface FormPhoneProps<Values extends FieldValues> {
  control: Control<Values>;
  label: string;
  name: FieldPathByValue<Values, string>;
  placeholder?: string;
  required?: boolean;
  testID: string;
}

export function FormPhone<Values extends FieldValues>({
  control,
  label,
  name,
  required = true,
  ...inputProps
}: FormPhoneProps<Values>) {
  const { field, fieldState, formState } = useController({ control, name });
  const showsError = fieldState.isTouched || formState.isSubmitted;

  return (
    <Field errorMessage={showsError ? fieldState.error?.message : undefined} label={label} required={required}>
      <TextInputMasked
        {...inputProps}
        autoComplete="tel"
        keyboardType="phone-pad"
        mask={MASK}
        maxLength={MASK.length}
        onBlur={field.onBlur}
        onChangeText={field.onChange}
        returnKeyType="done"
        textContentType="telephoneNumber"
        value={field.value}
      />
    </Field>
  );
}
