/*
 * Binds a text input to one field of a react-hook-form form and draws it in a labelled frame. What
 * is typed goes through useFormText, which shapes the shown text and hands the form a cleaned
 * copy; the shown text comes back as the input's value. Focus is tracked here because one way of
 * showing errors depends on it.
 */
import { type ReactNode, useState } from 'react';
import type { FieldValues } from 'react-hook-form';

import { completeDate, formatDateInput } from '@core/format';

import { Input, type InputProps } from '../components/Input/Input';
import { TextInputMasked } from '../components/TextInputMasked/TextInputMasked';
import { useErrorAnew } from '../hooks/useErrorAnew';
import { Field } from '../unmaskable';
import type { FormFieldOptions, FormFieldProps } from './useFormField';
import { type FormTextOptions, useFormText } from './useFormText';

export interface FormInputProps<T extends FieldValues>
  extends
    FormFieldProps<T>,
    FormFieldOptions<T>,
    FormTextOptions,
    Omit<InputProps, 'maxLength' | 'onBlur' | 'onFocus' | 'ref' | 'testID' | 'value'> {
  /** Stands between the label and the input. */
  caption?: ReactNode;
  /** Takes the place of the schema's message. */
  errorMessage?: string;
  /** Takes the cursor when it is the first such field that stops the form. */
  focusOnError?: boolean;
  mask?: string;
  onLeave?: (text: string) => void;
  /** "whileAway" is "whenLeft", but hides the error again while the member types. */
  showError?: 'atOnce' | 'never' | 'whenLeft' | 'whileAway';
}

/** A date that is typed. */
export const DATE_INPUT = { cleanUp: completeDate, format: formatDateInput, maxLength: 'MM/DD/YYYY'.length } as const;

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
  maxLength,
  name,
  onChangeText,
  onLeave,
  required,
  showError = 'whenLeft',
  ...input
}: FormInputProps<T>) {
  const field = useFormText({ cleanUp, control, deps, format, maxLength, name });
  const [hasFocus, setHasFocus] = useState(false);
  // A caller's message goes through the same hook as the schema's, so a repeated refusal brings it
  // up again. While one is given, it wins over whatever showError picks, even 'never'.
  const ownError = useErrorAnew(errorMessage, field.attempts);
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
      field.onBlur();
      // Passes the form's cleaned value, not the typed text: with the default trim, "Ann " arrives
      // as "Ann".
      onLeave?.(field.value);
    },
    onChangeText(next: string) {
      // The caller gets the text as the field now shows it. A key that would exceed maxLength is
      // dropped, so the old text arrives again.
      const shown = field.onChangeText(next);
      onChangeText?.(shown);
    },
    onFocus: () => setHasFocus(true),
    ref: focusOnError ? field.inputRef : undefined,
    value: field.text,
  };

  return (
    <Field
      accessoryEnd={labelAccessory}
      disabled={input.disabled}
      errorMessage={errorMessage ? ownError : schemaError}
      label={label}
      required={required}
      testID={fieldTestID}
    >
      {caption}
      {mask ? <TextInputMasked {...inputProps} mask={mask} /> : <Input {...inputProps} />}
    </Field>
  );
}
