/*
 * Adds a live character count to a form text by reading the field's current text and passing a
 * caption to FormText.
 */
import type { FieldValues } from 'react-hook-form';

import { formatLabel } from '@core/format';
import { Text } from '@ui';
import { type FormInputProps, useFormField } from '@ui/form';

import { useClaimsContext } from '../../ClaimsContext';
import { FormText } from '../Form/FormText';

type FormLimitedTextProps<T extends FieldValues> = FormInputProps<T> & { captionTestID?: string; maxLength: number };

/** A text with the count of the characters that are left above it. */
export function FormLimitedText<T extends FieldValues>({ captionTestID, ...props }: FormLimitedTextProps<T>) {
  const { content, styles } = useClaimsContext('onlineSupplementalClaim');
  // With a maxLength of 250 and 40 characters typed, the caption reports 210 left. The length
  // counts UTF-16 units, so one emoji can use up two or more.
  const { text } = useFormField(props);
  const caption = (
    <Text caption style={styles.characterLimitText} testID={captionTestID}>
      {formatLabel(content.characterLimitText, {
        characterLimit: props.maxLength,
        charactersRemaining: props.maxLength - text.length,
      })}
    </Text>
  );
  // The captionTestID was taken out of the props above, while maxLength is still among them and
  // reaches FormText.
  return <FormText {...props} caption={caption} />;
}
