import type { FieldValues } from 'react-hook-form';

import { withDecimalPoint } from '@core/format';

import { Input } from '../../components/Input/Input';
import { Field } from '../../unmaskable';
import { useFormField } from '../useFormField';
import { type DrawnItemProps, fieldOf, MISSING_ITEM_LABEL } from './questionnaireProps';

const inputModes: Partial<Record<string, 'decimal' | 'numeric'>> = { decimal: 'decimal', integer: 'numeric' };

export function TextItem<T extends FieldValues>({ control, item, testId }: DrawnItemProps<T>) {
  const { linkId, required, text, type } = item;
  const field = useFormField({ control, name: fieldOf<T>(linkId) });
  if (Array.isArray(field.value)) throw new Error(`unexpected array value type for input control for item ${linkId}`);

  return (
    <Field
      errorMessage={field.errorMessage}
      label={text ?? MISSING_ITEM_LABEL}
      required={required}
      testID={testId`field.${linkId}`}
    >
      <Input
        inputMode={inputModes[type] ?? 'text'}
        multiline={type === 'text'}
        onBlur={() => {
          if (type === 'decimal' && field.text) field.onChange(withDecimalPoint(field.text));
          field.onBlur();
        }}
        onChangeText={field.onChange}
        placeholder={text}
        testID={testId`input.${linkId}`}
        value={field.text}
      />
    </Field>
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
  const field = useFormField({ control, name: fieldOf<T>(child.linkId) });
  return (
    <Field errorMessage={field.errorMessage} testID={testId`field.${item.linkId}`}>
      <Input
        accessibilityLabel={child.text ?? content?.additionalTextPlaceholder ?? item.text}
        multiline
        onBlur={field.onBlur}
        onChangeText={field.onChange}
        placeholder={content?.additionalTextPlaceholder}
        testID={testId`input.${item.linkId}`}
        value={field.text}
      />
    </Field>
  );
}
