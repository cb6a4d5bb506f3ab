/*
 * Draws the typed answers of a questionnaire: TextItem for an item of its own, AdditionalText for
 * what a chosen option asks besides. Both keep their text in the form under the field name that
 * fieldOf makes from a linkId.
 */
import { type FieldValues, useWatch } from 'react-hook-form';

import { withDecimalPoint } from '@core/format';

import { Input } from '../../components/Input/Input';
import { Field } from '../../unmaskable';
import { FormInput } from '../FormInput';
import { useFormText } from '../useFormText';
import { type DrawnItemProps, fieldOf, MISSING_ITEM_LABEL } from './questionnaireProps';

/**
 * Types that aren't listed, such as 'string', get the 'text' mode.
 */
const inputModes: Partial<Record<string, 'decimal' | 'numeric'>> = { decimal: 'decimal', integer: 'numeric' };

export function TextItem<T extends FieldValues>({ control, item, testId }: DrawnItemProps<T>) {
  const { linkId, required, text, type } = item;
  const name = fieldOf<T>(linkId);
  // A text input can't show a list of answers, so an array under this name stops the render
  // instead of appearing as an empty field.
  if (Array.isArray(useWatch({ control, name })))
    throw new Error(`unexpected array value type for input control for item ${linkId}`);

  return (
    <FormInput
      cleanUp={type === 'decimal' ? withDecimalPoint : undefined}
      control={control}
      fieldTestID={testId`field.${linkId}`}
      inputMode={inputModes[type] ?? 'text'}
      label={text ?? MISSING_ITEM_LABEL}
      multiline={type === 'text'}
      name={name}
      placeholder={text}
      required={required}
      testID={testId`input.${linkId}`}
    />
  );
}

interface AdditionalTextProps<T extends FieldValues> extends DrawnItemProps<T> {
  /** Holds the answer. */
  child: DrawnItemProps<T>['item'];
}

/** What an option of `item` asks for besides. */
export function AdditionalText<T extends FieldValues>({
  child,
  content,
  control,
  item,
  testId,
}: AdditionalTextProps<T>) {
  // The answer is stored under the child's linkId, while the test IDs below carry that of the
  // parent item. The frame gets no label, so the input needs an accessibilityLabel to have a name.
  const field = useFormText({ control, name: fieldOf<T>(child.linkId) });
  return (
    <Field errorMessage={field.errorMessage} testID={testId`field.${item.linkId}`}>
      <Input
        accessibilityLabel={child.text ?? content?.additionalTextPlaceholder ?? item.text}
        multiline
        onBlur={field.onBlur}
        onChangeText={field.onChangeText}
        placeholder={content?.additionalTextPlaceholder}
        testID={testId`input.${item.linkId}`}
        value={field.text}
      />
    </Field>
  );
}
