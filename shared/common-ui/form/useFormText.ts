import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';

import { useFormField } from './useFormField';

export interface FormTextOptions {
  /** Tidies the text; by default, it is trimmed. The form has it tidy at once, the field shows it so when it is left. */
  cleanUp?: (text: string) => string;
  /** Shapes the text as it is typed. */
  format?: (text: string, previous: string) => string;
  /** Of the tidy text, so that a pasted one loses its blanks before its end. */
  maxLength?: number;
}

export const trim = (text: string) => text.trim();

/** A form's field for text: `text` is what it shows, `value` what the form has. */
export function useFormText<T extends FieldValues>({
  cleanUp = trim,
  format,
  maxLength = Infinity,
  ...options
}: FormTextOptions & Parameters<typeof useFormField<T>>[0]) {
  const { text: value, ...field } = useFormField(options);
  const [typed, setTyped] = useState('');
  const text = cleanUp(typed) === value ? typed : value;

  function shape(next: string): string {
    const shaped = format?.(next, text) ?? next;
    const tidy = cleanUp(shaped);
    if (tidy.length <= maxLength) return shaped;
    const isKey = next.length === text.length + 1;
    return isKey ? text : tidy.slice(0, maxLength);
  }

  return {
    ...field,
    onBlur() {
      setTyped(value);
      field.onBlur();
    },
    /** Gives what the field shows. */
    onChangeText(next: string) {
      const shaped = shape(next);
      setTyped(shaped);
      field.onChange(cleanUp(shaped));
      return shaped;
    },
    text,
    value,
  };
}
