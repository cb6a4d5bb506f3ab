/*
 * Binds a Select to one form field through useFormField and draws it in a labelled frame. A choice
 * goes to the form first and then to the caller, and comes back to the Select as the field's text.
 */
import type { FieldValues } from 'react-hook-form';

import { Select, type SelectProps } from '../components/Select/Select';
import { Field } from '../unmaskable';
import { type FormFieldOptions, type FormFieldProps, useFormField } from './useFormField';

interface FormSelectProps<T extends FieldValues>
  extends FormFieldProps<T>, FormFieldOptions<T>, Omit<SelectProps<string>, 'onValueChange' | 'value'> {
  /** Runs once the form holds the choice. */
  onValueChange?: (value: string) => void;
}

export function FormSelect<T extends FieldValues>({
  control,
  deps,
  fieldTestID,
  label,
  labelAccessory,
  name,
  onClose,
  onValueChange,
  pickerTitle = label,
  required,
  ...select
}: FormSelectProps<T>) {
  const field = useFormField({ control, deps, name });

  return (
    <Field
      accessoryEnd={labelAccessory}
      errorMessage={field.errorMessage}
      label={label}
      required={required}
      testID={fieldTestID}
    >
      <Select
        {...select}
        onClose={() => {
          // Closing the picker counts as leaving the field. That marks it as touched, so an error
          // held back until then can show even when nothing was chosen.
          field.onBlur();
          onClose?.();
        }}
        onValueChange={(value) => {
          field.onChange(value);
          onValueChange?.(value);
        }}
        pickerTitle={pickerTitle}
        value={field.text}
      />
    </Field>
  );
}
