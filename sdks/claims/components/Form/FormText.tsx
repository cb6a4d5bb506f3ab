import type { FieldValues } from 'react-hook-form';

import { digitsOf, ungroup, withDecimalPoint } from '@core/format';
import { Text } from '@ui';
import { FormInput, type FormInputProps } from '@ui/form';

import { trimLeadingZeroAndTrailingDot } from '../../utils/format';

/** Of a masked text a claim holds the digits alone, and a number without the hyphens that a bill prints in it. */
export function FormText<T extends FieldValues>(props: FormInputProps<T>) {
  const cleanUp = props.keyboardType === 'number-pad' ? ungroup : undefined;
  return <FormInput cleanUp={props.mask ? digitsOf : cleanUp} focusOnError {...props} />;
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
