/*
 * Turns a normalized field into what is seen on screen. Display-only types become headings, text
 * or markdown, and the rest become an input. For those, useDynamicField supplies the value, the
 * error and the handlers, and the control type picks the component that receives them. The inputs
 * keep no answer of their own: they draw the value they are given and report a new one through
 * onChange.
 */
import {
  Checkbox,
  DatePickerInput,
  Dropdown,
  MarkdownRenderer,
  RadioGroup,
  Text,
  TextList,
  useLargeText,
} from '@microapps/ui';
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { FocusTarget } from '@platform/accessibility/FocusTarget';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { createDateValue, writeDate } from '../answers/dateTime';
import type { ControlType, NormalizedField } from '../model/types';
import { useQuestionnaireFieldContext } from '../QuestionnaireFieldContext';
import { isDisplayOnlyField } from '../validation/generateQuestionnaireSchema';
import { AttachmentField } from './AttachmentField';
import { CheckboxGroup } from './CheckboxGroup';
import { FieldError, FieldHelp, FieldLabel } from './FieldTexts';
import { toText } from './readAnswer';
import { TextField } from './TextField';
import { TimeField } from './TimeField';
import { type FieldInputProps, useDynamicField } from './useDynamicField';

/**
 * Takes a missing value as unticked, so the first tap on an unanswered box gives true, and the
 * next one false.
 */
function CheckboxField({ errorMessage, field, onChange, testId, value }: FieldInputProps) {
  return (
    <>
      <Checkbox
        label={field.label}
        onPress={() => onChange(!value)}
        status={value ? 'checked' : 'unchecked'}
        testID={testId}
      />
      <FieldHelp field={field} />
      <FieldError message={errorMessage} />
    </>
  );
}

function DateField({ errorMessage, field, onBlur, onChange, testId, value }: FieldInputProps) {
  const { styles } = useClaimsMicroappContext('dynamicField');
  // If the picker has no label of its own it carries the question itself, and only the help is put
  // above it. With a different inputLabel the question has to stand above, or it would not be
  // seen.
  const { inputLabel = field.label } = field;
  // The answer is kept as text and read as a date at each render. When it cannot be read as one,
  // the input shows the raw text again, so a half-typed date stays in place while it is being
  // finished.
  const date = createDateValue(value);
  return (
    <View aria-label={field.label} role="group" style={styles.container}>
      {inputLabel === field.label ? <FieldHelp field={field} /> : <FieldLabel field={field} />}
      <View style={field.size ? undefined : styles.dateInput}>
        <DatePickerInput
          errorText={errorMessage}
          label={inputLabel}
          mode="outlined"
          onBlur={onBlur}
          onChange={(picked) => onChange(writeDate(picked))}
          // A date that is unfinished or wrong must not leave the one before it as the answer.
          onTextChange={onChange}
          testID={testId}
          text={date ? writeDate(date) : (toText(value) ?? '')}
          value={date}
        />
      </View>
    </View>
  );
}

/**
 * The dropdown has a single line of text below it, so an error takes the place of the help until
 * it is resolved. The label is inside the control, which is why no FieldLabel stands above.
 */
function DropdownField({ errorMessage, field, onChange, testId, value }: FieldInputProps) {
  return (
    <Dropdown
      error={errorMessage !== undefined}
      helperText={errorMessage ?? field.helpText}
      items={field.options ?? []}
      label={field.label}
      onChange={onChange}
      placeholder={field.placeholder}
      testID={testId}
      value={toText(value)}
    />
  );
}

function RadioField({ errorMessage, field, onChange, testId, value }: FieldInputProps) {
  const { styles } = useClaimsMicroappContext('dynamicField');
  const isLarge = useLargeText();
  // Just two options, such as yes and no, get the row style. With large text, or with any other
  // number of options, that style is left off.
  const { options = [] } = field;
  return (
    <View style={styles.container}>
      <FieldLabel field={field} />
      <RadioGroup
        accessibilityLabel={field.label}
        onValueChange={onChange}
        options={options.map((option) => ({ ...option, testID: `${testId}-${option.value}` }))}
        style={options.length === 2 && !isLarge ? styles.radioRow : undefined}
        testID={testId}
        value={toText(value)}
      />
      <FieldError message={errorMessage} />
    </View>
  );
}

/**
 * A control type without an entry here is drawn as a TextField. The entries share the same props,
 * so a new input has to accept FieldInputProps to be added.
 */
const INPUTS: Partial<Record<ControlType, ComponentType<FieldInputProps>>> = {
  attachment: AttachmentField,
  checkbox: CheckboxField,
  checkboxGroup: CheckboxGroup,
  datePicker: DateField,
  dropdown: DropdownField,
  radioGroup: RadioField,
  timePicker: TimeField,
};

/**
 * Registers the view around the input under the question's id, the same id by which a wrong
 * question is looked up when the form scrolls to it.
 */
function AnswerField({ field }: { field: NormalizedField }) {
  const { registerFieldRef } = useQuestionnaireFieldContext();
  // The component comes from a table outside of the render, so it stays the same one between
  // renders. One created here would be mounted anew each time and lose its focus and state.
  const Input = INPUTS[field.controlType] ?? TextField;
  return (
    <FocusTarget ref={(view) => registerFieldRef(field.id, view)}>
      <Input {...useDynamicField(field)} field={field} testId={field.id} />
    </FocusTarget>
  );
}

/**
 * For markdown and html the label is the whole content, and the help and the sub-values are not
 * drawn. Other control types get a heading, followed by whichever of those two the field has.
 */
function DisplayField({ field: { controlType, helpText, id, label, subValue } }: { field: NormalizedField }) {
  const { styles } = useClaimsMicroappContext('dynamicField');
  if (controlType === 'markdown') return <MarkdownRenderer content={label} testID={id} />;
  if (controlType === 'html') return <MarkdownRenderer html={label} testID={id} />;
  return (
    <View style={styles.container} testID={id}>
      <Text heading={4} variant="titleMedium">
        {label}
      </Text>
      {helpText ? <Text>{helpText}</Text> : null}
      {subValue && (
        <TextList columns={subValue.orientation === 'horizontal' ? subValue.valueStrings.length : 1}>
          {subValue.valueStrings}
        </TextList>
      )}
    </View>
  );
}

/**
 * The type is asked before the control type. Two components are needed because hooks cannot be
 * called conditionally: a display-only field never reaches useDynamicField.
 */
export const DynamicField = ({ field }: { field: NormalizedField }) =>
  isDisplayOnlyField(field.type) ? <DisplayField field={field} /> : <AnswerField field={field} />;
