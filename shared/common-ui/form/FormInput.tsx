import { type ReactNode, useState } from 'react';
import type { FieldValues } from 'react-hook-form';

import { Input, type InputProps } from '../components/Input/Input';
import { TextInputMasked } from '../components/TextInputMasked/TextInputMasked';
import { Field } from '../unmaskable';
import { type FormFieldOptions, type FormFieldProps, useFormField } from './useFormField';

export interface FormInputProps<T extends FieldValues>
  extends FormFieldProps<T>, FormFieldOptions<T>, Omit<InputProps, 'onBlur' | 'onFocus' | 'ref' | 'testID' | 'value'> {
  /** Stands between the label and the input. */
  caption?: ReactNode;
  /** Tidies the text. The form has it tidy at once, the field shows it so when it is left. */
  cleanUp?: (text: string) => string;
  /** Takes the place of the schema's message. */
  errorMessage?: string;
  /** Takes the cursor when it is the first such field that stops the form. */
  focusOnError?: boolean;
  /** Shapes the text as it is typed. */
  format?: (text: string, previous: string) => string;
  mask?: string;
  onLeave?: (text: string) => void;
  /** "whileAway" is "whenLeft", but hides the error again while the member types. */
  showError?: 'atOnce' | 'never' | 'whenLeft' | 'whileAway';
}

/** The usual `cleanUp`. */
export const trim = (text: string) => text.trim();

const keep = (text: string) => text;

export function FormInput<T extends FieldValues>({
  caption,
  cleanUp,
  control,
  deps,
  errorMessage,
  fieldTestID,
  focusOnError,
  format,
  label,
  labelAccessory,
  mask,
  name,
  onChangeText,
  onLeave,
  required,
  showError = 'whenLeft',
  ...input
}: FormInputProps<T>) {
  const { inputRef, ...field } = useFormField({ control, deps, name });
  const [hasFocus, setHasFocus] = useState(false);
  const [typed, setTyped] = useState('');
  const tidy = cleanUp ?? keep;
  const text = tidy(typed) === field.text ? typed : field.text;
  const schemaError = {
    atOnce: field.error,
    never: undefined,
    whenLeft: field.errorMessage,
    whileAway: hasFocus ? undefined : field.errorMessage,
  }[showError];

  const inputProps = {
    ...input,
    onBlur() {
      setHasFocus(false);
      setTyped(field.text);
      field.onBlur();
      onLeave?.(field.text);
    },
    onChangeText(next: string) {
      const formatted = format?.(next, text) ?? next;
      setTyped(formatted);
      field.onChange(tidy(formatted));
      onChangeText?.(formatted);
    },
    onFocus: () => setHasFocus(true),
    ref: focusOnError ? inputRef : undefined,
    value: text,
  };

  return (
    <Field
      accessoryEnd={labelAccessory}
      errorMessage={errorMessage ?? schemaError}
      label={label}
      required={required}
      testID={fieldTestID}
    >
      {caption}
      {mask ? <TextInputMasked {...inputProps} mask={mask} /> : <Input {...inputProps} />}
    </Field>
  );
}
