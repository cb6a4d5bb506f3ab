/*
 * Draws the options of a choice item as check boxes whose chosen codes lie together as an array in
 * one form field. Each render works out from that array which boxes are checked and which are
 * blocked, so no state is kept here. An exclusive option and the other options block one another.
 */
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { CheckBox } from '../../components/CheckBox/CheckBox';
import { Field } from '../../unmaskable';
import type { useFormField } from '../useFormField';
import { createSelectChoice } from './questionnaireCodes';
import type { DrawnItemProps } from './questionnaireProps';

/** Chosen alone, or not at all, as is the questionnaire's own `exclusiveOption`. */
const DECLINE_TO_ANSWER_CODE = 'Decline to answer';

interface CheckBoxChoiceProps<T extends FieldValues> extends DrawnItemProps<T> {
  field: ReturnType<typeof useFormField>;
}

export function CheckBoxChoice<T extends FieldValues>(props: CheckBoxChoiceProps<T>) {
  const { exclusiveOption, field, getValueCoding, item, language, testId } = props;
  const { answerOption = [], linkId, text } = item;
  // An empty string passes as "nothing chosen yet" and becomes an empty list below; other text
  // means that the field holds a single answer.
  if (typeof field.value === 'string' && field.value !== '') {
    throw new Error(`unexpected string value type for checkbox control for item ${linkId}`);
  }
  const values: unknown[] = Array.isArray(field.value) ? field.value : [];
  const isExclusive = ({ valueCoding }: (typeof answerOption)[number]) =>
    valueCoding !== undefined &&
    (valueCoding.code === DECLINE_TO_ANSWER_CODE || valueCoding.display === exclusiveOption);
  // With values ['Decline to answer'] this is true, and the boxes that aren't checked are
  // disabled.
  const isChosenAlone =
    values.length === 1 && answerOption.some((option) => isExclusive(option) && getValueCoding(option) === values[0]);

  const toggle = (value: string) => {
    field.onChange(values.includes(value) ? values.filter((chosen) => chosen !== value) : [...values, value]);
    // A press also counts as leaving the field, so its error may show from then on.
    field.onBlur();
  };

  return (
    <View aria-label={text} role="group">
      {answerOption.map((option) => {
        // A checked box stays enabled, or an exclusive choice could not be taken back.
        const { label, value } = createSelectChoice(language)(option);
        return (
          <Field key={label} label={label} testID={testId`choice.${value}`} type="checkboxGroup">
            <CheckBox
              checked={values.includes(value)}
              disabled={!values.includes(value) && (isChosenAlone || (isExclusive(option) && values.length > 0))}
              onPress={() => toggle(value)}
            />
          </Field>
        );
      })}
    </View>
  );
}
