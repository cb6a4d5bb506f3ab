/*
 * Ties a picker to a string field of a form. The form stores an empty string for no choice while
 * the picker takes `undefined`, so the value is converted in both directions.
 */
import { useController, type Control, type FieldPathByValue, type FieldValues } from 'react-hook-form';

import { Field, Select } from '@ui';

interface FormSelectProps<Values extends FieldValues> {
  control: Control<Values>;
  doneText?: string;
  items: { label: string; value: string }[];
  label: string;
  name: FieldPathByValue<Values, string>;
  pickerTitle: string;
  placeholder: string;
  testID: string;
}

export function FormSelect<Values extends FieldValues>({
  control,
  label,
  name,
  ...selectProps
}: FormSelectProps<Values>) {
  const { field, fieldState, formState } = useController({ control, name });
  const value: string = field.value;
  // Closing the picker counts as leaving the field, so an error can show once the member has
  // opened it and chosen nothing.
  const showsError = fieldState.isTouched || formState.isSubmitted;

  return (
    <Field errorMessage={showsError ? fieldState.error?.message : undefined} label={label} required>
      <Select
        {...selectProps}
        onClose={field.onBlur}
        onValueChange={(chosen) => field.onChange(chosen ?? '')}
        value={value || undefined}
      />
    </Field>
  );
}
