import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';

import type { FieldProps } from '../components/Field/Field';
import { useErrorAnew } from '../hooks/useErrorAnew';

export interface FormFieldProps<T extends FieldValues> {
  control: Control<T, unknown, FieldValues>;
  label: string;
  /** Drawn at the end of the label line, such as a tooltip. */
  labelAccessory?: FieldProps['accessoryEnd'];
  name: FieldPath<T>;
  testID?: string;
}

export interface FormFieldOptions<T extends FieldValues> {
  /** The fields whose rules depend on this one. */
  deps?: FieldPath<T>[];
  /** Of the label and the error; `testID` is the control's. */
  fieldTestID?: string;
  required?: boolean;
}

/**
 * A field's `errorMessage` is held back until the member has left the field or tried to go on. What was filled in for them
 * waits for neither: they may never touch it.
 */
export function useFormField<T extends FieldValues>({
  control,
  deps,
  name,
}: Pick<FormFieldProps<T> & FormFieldOptions<T>, 'control' | 'deps' | 'name'>) {
  const { field, fieldState, formState } = useController({ control, name, rules: { deps } });
  const value: unknown = field.value;
  const error = useErrorAnew(fieldState.error?.message, formState.submitCount);

  const isFilledIn = !fieldState.isDirty && typeof value === 'string' && value !== '';

  return {
    attempts: formState.submitCount,
    error,
    errorMessage: fieldState.isTouched || formState.isSubmitted || isFilledIn ? error : undefined,
    inputRef: field.ref,
    onBlur: field.onBlur,
    onChange: field.onChange,
    text: typeof value === 'string' ? value : '',
    value,
  };
}
