import type { FieldValues } from 'react-hook-form';

import { FormInput, type FormInputProps } from '@ui/form';

/**
 * Nearly every answer here is required, and none is a word that the keyboard should correct. The field that stops a
 * form takes the cursor, since its error may lie a screen above the button.
 */
export function AuthInput<Values extends FieldValues>({ required = true, ...props }: FormInputProps<Values>) {
  return <FormInput autoCorrect={false} focusOnError required={required} {...props} />;
}
