/*
 * Ties a text input to one field of a react-hook-form form, so that typing, blur and validation
 * errors pass through the form's control.
 */
import { TextInput, type TextInputProps } from '@microapps/ui';
import { type Control, type FieldValues, type Path, useController } from 'react-hook-form';

/**
 * The omitted props are derived from the field's state, so a caller can't set them.
 */
interface FormInputProps<V extends FieldValues> extends Omit<TextInputProps, 'error' | 'helperText' | 'value'> {
  control: Control<V>;
  name: Path<V>;
}

export function FormInput<V extends FieldValues>({ control, name, ...props }: FormInputProps<V>) {
  const { field, fieldState } = useController({ control, name });
  return (
    <TextInput
      {...props}
      error={fieldState.error !== undefined}
      helperText={fieldState.error?.message}
      mode="outlined"
      onBlur={field.onBlur}
      onChangeText={field.onChange}
      value={field.value}
    />
  );
}
