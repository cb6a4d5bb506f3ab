import type { FieldValues } from 'react-hook-form';

import { FormInput, type FormInputProps } from '@ui/form';

const MAX_FIELD_LENGTH = 100;

/** A one-line answer, whose error never shows while the member types in it. */
export function ShortInput<T extends FieldValues>(props: FormInputProps<T>) {
  return <FormInput maxLength={MAX_FIELD_LENGTH} showError="whileAway" {...props} />;
}
