import { useState } from 'react';

import { Input, type InputProps } from '../Input/Input';
import { applyMask, editMasked } from './mask';

export interface TextInputMaskedProps extends Omit<InputProps, 'onTextChange'> {
  /** Each "_" takes one digit, as in "___-___-____". */
  mask: string;
}

/** Reports masked text; `value` may be masked or bare digits. */
export function TextInputMasked({ defaultValue = '', mask, onChangeText, value, ...props }: TextInputMaskedProps) {
  const [typed, setTyped] = useState(defaultValue);
  const shown = applyMask(mask, value ?? typed);

  const onEdit = (edited: string) => {
    const masked = editMasked(mask, shown, edited);
    setTyped(masked);
    onChangeText?.(masked);
  };

  // The mask limits the length. A native limit would cut a pasted number before its punctuation is taken out.
  return <Input keyboardType="number-pad" {...props} maxLength={undefined} onChangeText={onEdit} value={shown} />;
}
