import { Text } from '@microapps/ui';

export const FieldHelp = ({ field: { helpText } }: { field: { helpText?: string } }) =>
  helpText ? <Text color="Schemes/On Surface Variant">{helpText}</Text> : null;

/** The question above an input that has no room for it. */
export function FieldLabel({ field }: { field: { helpText?: string; label: string } }) {
  return (
    <>
      {field.label ? <Text variant="titleSmall">{field.label}</Text> : null}
      <FieldHelp field={field} />
    </>
  );
}

export function FieldError({ message }: { message: string | undefined }) {
  return message ? (
    <Text aria-live="polite" color="Schemes/Error" role="alert" variant="bodySmall">
      {message}
    </Text>
  ) : null;
}
