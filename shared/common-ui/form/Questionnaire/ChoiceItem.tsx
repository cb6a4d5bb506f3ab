/*
 * Draws a choice item as a drop-down, radio buttons or check boxes, and below it the text fields
 * that its chosen options ask for. ChoiceItem owns the form field and passes it to ChoiceControl,
 * so the control, the error and the revealed fields follow the same value. The further answers lie
 * in form fields of their own, under the linkId of the child item.
 */
import type { FieldValues } from 'react-hook-form';

import { asArray } from '@core/utils';

import { Radio } from '../../components/Radio/Radio';
import { Select } from '../../components/Select/Select';
import { Field } from '../../unmaskable';
import { useFormField } from '../useFormField';
import { CheckBoxChoice } from './CheckBoxChoice';
import { ItemFrame } from './ItemFrame';
import { createSelectChoice } from './questionnaireCodes';
import { type DrawnItemProps, fieldOf, MISSING_ITEM_LABEL } from './questionnaireProps';
import { AdditionalText } from './TextItem';

type FormField = ReturnType<typeof useFormField>;

function ChoiceControl<T extends FieldValues>({ field, ...props }: DrawnItemProps<T> & { field: FormField }) {
  const { getChoiceType, item, language, testId } = props;
  const choices = (item.answerOption ?? []).map(createSelectChoice(language));
  // An item that names no control arrives here as 'drop-down'. One that names a control without a
  // case below gets its label but nothing to choose from.
  switch (getChoiceType(item)) {
    case 'drop-down':
      return (
        <Select
          items={choices}
          onClose={field.onBlur}
          onValueChange={field.onChange}
          pickerTitle={item.text ?? MISSING_ITEM_LABEL}
          testID={testId`select.${item.linkId}`}
          value={field.text}
        />
      );
    case 'radio-button':
      return (
        <Radio
          items={choices}
          onValueChange={(value) => {
            // The value goes in before the blur, so a check that runs on blur sees the new choice.
            field.onChange(value);
            field.onBlur();
          }}
          value={field.text}
        />
      );
    case 'check-box':
      return <CheckBoxChoice {...props} field={field} />;
    default:
      return null;
  }
}

export function ChoiceItem<T extends FieldValues>(props: DrawnItemProps<T>) {
  const { control, getValueCoding, item } = props;
  const field = useFormField({ control, name: fieldOf<T>(item.linkId) });

  const chosen = asArray(field.value);
  // An option points to its further question by linkId: in the test, choosing 'eye' with
  // additionalText '1.1' reveals the child item '1.1'. A link without a matching child yields an
  // empty array, which flatMap drops.
  const revealed = (item.answerOption ?? [])
    .filter((option) => option.additionalText && chosen.includes(getValueCoding(option)))
    .flatMap(({ additionalText }) => item.item?.find(({ linkId }) => linkId === additionalText?.linkId) ?? []);

  return (
    <>
      <Field
        errorMessage={field.errorMessage}
        label={item.text ?? MISSING_ITEM_LABEL}
        required={item.required}
        testID={props.testId`field.${item.linkId}`}
      >
        <ChoiceControl {...props} field={field} />
      </Field>
      {revealed.map((child) => (
        <ItemFrame {...props} key={child.linkId} linkId={child.linkId} styles={undefined}>
          <AdditionalText {...props} child={child} />
        </ItemFrame>
      ))}
    </>
  );
}
