import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { CheckBox } from '../../components/CheckBox/CheckBox';
import { Field } from '../../unmaskable';
import type { useFormField } from '../useFormField';
import { createSelectChoice } from './questionnaireCodes';
import type { DrawnItemProps } from './questionnaireProps';

/** Chosen alone, or not at all. */
const DECLINE_TO_ANSWER_CODE = 'Decline to answer';

interface CheckBoxChoiceProps<T extends FieldValues> extends DrawnItemProps<T> {
  field: ReturnType<typeof useFormField>;
}

export function CheckBoxChoice<T extends FieldValues>(props: CheckBoxChoiceProps<T>) {
  const { field, getValueCoding, item, language, testId } = props;
  const { answerOption = [], linkId, text } = item;
  if (typeof field.value === 'string' && field.value !== '') {
    throw new Error(`unexpected string value type for checkbox control for item ${linkId}`);
  }
  const values: unknown[] = Array.isArray(field.value) ? field.value : [];
  const isDecline = (option: (typeof answerOption)[number]) => option.valueCoding?.code === DECLINE_TO_ANSWER_CODE;
  const isDeclined =
    values.length === 1 && answerOption.some((option) => isDecline(option) && getValueCoding(option) === values[0]);

  const toggle = (value: string) => {
    field.onChange(values.includes(value) ? values.filter((chosen) => chosen !== value) : [...values, value]);
    field.onBlur();
  };

  return (
    <View aria-label={text} role="group">
      {answerOption.map((option) => {
        const { label, value } = createSelectChoice(language)(option);
        return (
          <Field key={label} label={label} testID={testId`choice.${value}`} type="checkboxGroup">
            <CheckBox
              checked={values.includes(value)}
              disabled={isDecline(option) ? values.length > 0 && !isDeclined : isDeclined}
              onPress={() => toggle(value)}
            />
          </Field>
        );
      })}
    </View>
  );
}
