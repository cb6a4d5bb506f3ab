import { useController, type Control, type FieldPathByValue, type FieldValues } from 'react-hook-form';

import { Field, Input, type InputProps } from '@ui';

interface FormInputProps<Values extends FieldValues> extends Omit<InputProps, 'onBlur' | 'ref' | 'value'> {
  control: Control<Values>;
  fieldTestID?: string;
  /** Shapes the text as it is typed. */
  format?: (text: string, previous: string) => string;
  label: string;
  name: FieldPathByValue<Values, string>;
  required?: boolean;
  trimOnBlur?: boolean;
}

/** A text field of a form. Its error shows once the member has left it or has tried to go on. */
export function FormInput<Values extends FieldValues>({
  control,
  fieldTestID,
  format,
  label,
  name,
  required = true,
  trimOnBlur,
  ...inputProps
}: FormInputProps<Values>) {
  const { field, fieldState, formState } = useController({ control, name });
  const value: string = field.value;
  const showsError = fieldState.isTouched || formState.isSubmitted;

  return (
    <Field
      errorMessage={showsError ? fieldState.error?.message : undefined}
      label={label}
      required={required}
      testID={fieldTestID}
    >
      <Input
        autoCorrect={false}
        {...inputProps}
        onBlur={() => {
          if (trimOnBlur && value !== value.trim()) field.onChange(value.trim());
          field.onBlur();
        }}
        onChangeText={(text) => field.onChange(format ? format(text, value) : text)}
        value={value}
      />
    </Field>
  );
}
