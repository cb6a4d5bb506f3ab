/*
 * Draws a text input for the field types that are typed, and turns what was typed into the answer
 * to store. Numbers are stored as numbers and shown as text again, a complete phone number is
 * stored in its formatted shape, and anything else is stored as typed.
 */
import { Text, TextInput, useComponentsContent } from '@microapps/ui';
import type { ComponentProps } from 'react';

import { formatLabel, formatPhoneNumber, isForeignNumber } from '@core/format';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import type { FieldType } from '../model/types';
import { isMultiline } from './isMultiline';
import { toText } from './readAnswer';
import type { FieldInputProps } from './useDynamicField';

/**
 * Spread after the field's own limit, so for a number the maximum of 9 characters replaces it.
 * Nine digits stay well within what a number holds exactly.
 */
const KEYBOARDS: Partial<Record<FieldType, ComponentProps<typeof TextInput>>> = {
  email: { autoCapitalize: 'none', autoComplete: 'email', keyboardType: 'email-address' },
  number: { keyboardType: 'number-pad', maxLength: 9 },
  phone: { keyboardType: 'phone-pad' },
};
/**
 * Matches a finished number such as 555-010-0199. A partial one does not match and is left as
 * typed, so the text does not change under the cursor.
 */
const WHOLE_PHONE = /^\d{3}-\d{3}-\d{4}$/;

export function TextField({ errorMessage, field, onBlur, onChange, testId, value }: FieldInputProps) {
  const content = useComponentsContent('dynamicField');
  const { styles } = useClaimsMicroappContext('dynamicField');
  const { characterLimit: limit, type } = field;
  const text = typeof value === 'number' ? String(value) : (toText(value) ?? '');

  // At least one digit is needed to store a number. An emptied field therefore stays an empty
  // text, where Number('') would have made it 0. A typed "007" is stored as 7 and then shown as
  // "7".
  function handleText(typed: string): void {
    const phone = formatPhoneNumber(typed);
    // "37.5" stays a text, which is refused, or its digits would make another number.
    if (type === 'number') onChange(/^\s*\d+\s*$/.test(typed) ? Number(typed) : typed);
    else onChange(type === 'phone' && WHOLE_PHONE.test(phone) && !isForeignNumber(typed) ? phone : typed);
  }
  return (
    <>
      <TextInput
        maxLength={limit}
        {...KEYBOARDS[type]}
        error={errorMessage !== undefined}
        helperText={errorMessage ?? field.helpText}
        label={field.label}
        mode="outlined"
        multiline={isMultiline(field)}
        onBlur={onBlur}
        onChangeText={handleText}
        placeholder={field.placeholder}
        testID={testId}
        value={text}
      />
      {limit && field.showCharacterLimit ? (
        <Text color="Schemes/On Surface Variant" style={styles.limit} variant="bodySmall">
          {formatLabel(content.characterLimit, { limit, remaining: limit - text.length })}
        </Text>
      ) : null}
    </>
  );
}
