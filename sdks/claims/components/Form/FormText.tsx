import type { FieldValues } from 'react-hook-form';

import { digitsOf, withDecimalPoint } from '@core/format';
import { Text } from '@ui';
import { FormInput, type FormInputProps, trim } from '@ui/form';

import { trimLeadingZeroAndTrailingDot } from '../../utils/format';

/** A claim holds its texts trimmed, and of a masked one the digits alone. */
export function FormText<T extends FieldValues>({ cleanUp = trim, ...props }: FormInputProps<T>) {
  return <FormInput cleanUp={cleanUp} focusOnError format={props.mask ? digitsOf : undefined} {...props} />;
}

const DOLLAR_SIGN = '$';

export function FormAmount<T extends FieldValues>(props: FormInputProps<T>) {
  return (
    <FormText
      accessoryStart={<Text aria-hidden>{DOLLAR_SIGN}</Text>}
      cleanUp={(text) => trimLeadingZeroAndTrailingDot(withDecimalPoint(text))}
      keyboardType="numeric"
      showError="atOnce"
      {...props}
    />
  );
}
