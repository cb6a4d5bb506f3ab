import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';

import type { FieldProps } from '@ui';

export interface FormFieldProps<T extends FieldValues> {
  control: Control<T, unknown, FieldValues>;
  label: string;
  /** Drawn at the end of the label line, such as a tooltip. */
  labelAccessory?: FieldProps['accessoryEnd'];
  name: FieldPath<T>;
  testID?: string;
}

/** A field's error is held back until the member has left the field or tried to go on. */
export function useFormField<T extends FieldValues>({ control, name }: Pick<FormFieldProps<T>, 'control' | 'name'>) {
  const { field, fieldState, formState } = useController({ control, name });
  const value: unknown = field.value;
  const error = fieldState.error?.message;
  return {
    error,
    errorMessage: fieldState.isTouched || formState.isSubmitted ? error : undefined,
    inputRef: field.ref,
    onBlur: field.onBlur,
    onChange: field.onChange,
    text: typeof value === 'string' ? value : '',
    value,
  };
}
