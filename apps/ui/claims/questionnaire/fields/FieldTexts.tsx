/*
 * Holds the small texts around an input, namely question, help and error, each of which renders
 * nothing when its text is missing or empty.
 */
import { type Focusable, Text } from '@microapps/ui';
import type { Ref } from 'react';

export const FieldHelp = ({ field: { helpText } }: { field: { helpText?: string } }) =>
  helpText ? <Text color="Schemes/On Surface Variant">{helpText}</Text> : null;

interface FieldLabelProps {
  field: { helpText?: string; label: string };
  ref?: Ref<Focusable>;
}

/** The question above an input that has no room for it. */
export function FieldLabel({ field, ref }: FieldLabelProps) {
  return (
    <>
      {field.label ? (
        <Text ref={ref} variant="titleSmall">
          {field.label}
        </Text>
      ) : null}
      <FieldHelp field={field} />
    </>
  );
}

/**
 * Callers can pass an absent error without a check. The alert role and the live region let a
 * screen reader announce a message that appears later.
 */
export function FieldError({ message }: { message: string | undefined }) {
  return message ? (
    <Text aria-live="polite" color="Schemes/Error" role="alert" variant="bodySmall">
      {message}
    </Text>
  ) : null;
}
