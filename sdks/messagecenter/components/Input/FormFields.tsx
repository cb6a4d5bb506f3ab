import { useState } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';

import { Field, Input, type InputProps, Select, type SelectProps, TextInputMasked } from '@ui';

const MAX_FIELD_LENGTH = 100;

interface FormFieldProps<T extends FieldValues> {
  control: Control<T, unknown, FieldValues>;
  /** The fields whose rules depend on this one. */
  deps?: FieldPath<T>[];
  label: string;
  name: FieldPath<T>;
  required?: boolean;
}

function useFormField<T extends FieldValues>({
  control,
  deps,
  name,
}: Pick<FormFieldProps<T>, 'control' | 'deps' | 'name'>) {
  const { field, fieldState, formState } = useController({ control, name, rules: { deps } });
  const errorMessage = fieldState.isTouched || formState.isSubmitted ? fieldState.error?.message : undefined;
  return { errorMessage, onBlur: field.onBlur, onChange: field.onChange, value: String(field.value ?? '') };
}

/** Its error shows once the member has left the field or tried to go on, and never while they type in it. */
export function FormText<T extends FieldValues>({
  control,
  deps,
  label,
  mask,
  name,
  required,
  ...props
}: FormFieldProps<T> & InputProps & { mask?: string }) {
  const { errorMessage, onBlur, onChange, value } = useFormField({ control, deps, name });
  const [hasFocus, setHasFocus] = useState(false);
  const input = {
    maxLength: mask?.length ?? MAX_FIELD_LENGTH,
    ...props,
    onBlur() {
      setHasFocus(false);
      onBlur();
    },
    onChangeText: onChange,
    onFocus: () => setHasFocus(true),
    value,
  };
  return (
    <Field errorMessage={hasFocus ? undefined : errorMessage} label={label} required={required}>
      {mask ? <TextInputMasked {...input} mask={mask} /> : <Input {...input} />}
    </Field>
  );
}

type FormSelectProps<T extends FieldValues> = FormFieldProps<T> &
  Omit<SelectProps<string>, 'onValueChange' | 'value'> & { onChosen?: (value: string) => void };

export function FormSelect<T extends FieldValues>({
  control,
  deps,
  label,
  name,
  onChosen,
  required,
  ...props
}: FormSelectProps<T>) {
  const { errorMessage, onBlur, onChange, value } = useFormField({ control, deps, name });

  function onValueChange(chosen: string) {
    onChosen?.(chosen);
    onChange(chosen);
  }

  return (
    <Field errorMessage={errorMessage} label={label} required={required}>
      <Select {...props} onClose={onBlur} onValueChange={onValueChange} pickerTitle={label} value={value} />
    </Field>
  );
}
