import { Text } from '@microapps/ui';

/** The question above an input that has no room for it. */
export function FieldLabel({ field: { helpText, label } }: { field: { helpText?: string; label: string } }) {
  return (
    <>
      {label ? <Text variant="titleSmall">{label}</Text> : null}
      {helpText ? <Text color="Schemes/On Surface Variant">{helpText}</Text> : null}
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
