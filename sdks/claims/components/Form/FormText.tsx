import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';

import { Field, Input, type InputProps, Text, TextInputMasked } from '@ui';

import { trimLeadingZeroAndTrailingDot } from '../../utils/format';
import { type FormFieldProps, useFormField } from './useFormField';

export interface FormTextProps<T extends FieldValues>
  extends FormFieldProps<T>, Omit<InputProps, 'onBlur' | 'ref' | 'testID'> {
  /** Stands between the label and the input. */
  caption?: ReactNode;
  /** Tidies the text when the field is left. By default it is trimmed. */
  cleanUp?: (text: string) => string;
  /** Takes the place of the schema's message. */
  errorMessage?: string;
  /** The form then holds the digits alone. */
  mask?: string;
  onLeave?: (text: string) => void;
  showError?: 'atOnce' | 'never' | 'whenLeft';
}

const trim = (text: string) => text.trim();

export function FormText<T extends FieldValues>({
  caption,
  cleanUp = trim,
  control,
  errorMessage,
  label,
  labelAccessory,
  mask,
  name,
  onChangeText,
  onLeave,
  showError = 'whenLeft',
  ...input
}: FormTextProps<T>) {
  const { inputRef, ...field } = useFormField({ control, name });
  const schemaError = { atOnce: field.error, never: undefined, whenLeft: field.errorMessage }[showError];

  const inputProps = {
    ...input,
    onBlur() {
      const text = cleanUp(field.text);
      if (text !== field.text) field.onChange(text);
      field.onBlur();
      onLeave?.(text);
    },
    onChangeText(typed: string) {
      const text = mask ? typed.replace(/\D/g, '') : typed;
      field.onChange(text);
      onChangeText?.(text);
    },
    value: field.text,
  };

  return (
    <Field accessoryEnd={labelAccessory} errorMessage={errorMessage ?? schemaError} label={label}>
      {caption}
      {mask ? <TextInputMasked {...inputProps} ref={inputRef} mask={mask} /> : <Input {...inputProps} ref={inputRef} />}
    </Field>
  );
}

const DOLLAR_SIGN = '$';

export function FormAmount<T extends FieldValues>(props: FormTextProps<T>) {
  return (
    <FormText
      accessoryStart={<Text aria-hidden>{DOLLAR_SIGN}</Text>}
      cleanUp={trimLeadingZeroAndTrailingDot}
      keyboardType="numeric"
      showError="atOnce"
      {...props}
    />
  );
}
