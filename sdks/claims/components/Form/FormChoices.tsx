import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';

import { CheckBox, Field, Radio, type RadioItem } from '@ui';
import { type FormFieldProps, useFormField } from '@ui/form';

interface FormRadioProps<T extends FieldValues> extends FormFieldProps<T> {
  /** Stands between the question and its answers. */
  caption?: ReactNode;
  items: readonly RadioItem<unknown>[];
}

export function FormRadio<T extends FieldValues>(props: FormRadioProps<T>) {
  const { errorMessage, onChange, value } = useFormField(props);
  return (
    <Field accessoryEnd={props.labelAccessory} errorMessage={errorMessage} label={props.label}>
      {props.caption}
      <Radio items={props.items} onValueChange={(chosen) => onChange(chosen)} testID={props.testID} value={value} />
    </Field>
  );
}

export function FormCheckBox<T extends FieldValues>(
  props: FormFieldProps<T> & { inList?: boolean; onPress?: () => void },
) {
  const { errorMessage, onChange, value } = useFormField(props);
  const onPress = () => {
    props.onPress?.();
    onChange(value !== true);
  };
  return (
    <CheckBoxField
      checked={value === true}
      errorMessage={errorMessage}
      inList={props.inList}
      label={props.label}
      onPress={onPress}
      testID={props.testID}
    />
  );
}

interface CheckBoxFieldProps {
  checked: boolean;
  errorMessage?: string;
  /** One of several, set close together with a rule under each. */
  inList?: boolean;
  label: string;
  onPress: () => void;
  testID?: string;
}

export function CheckBoxField({ errorMessage, inList, label, ...box }: CheckBoxFieldProps) {
  return (
    <Field errorMessage={errorMessage} label={label} reverse type={inList ? 'checkboxGroup' : 'checkbox'}>
      <CheckBox {...box} />
    </Field>
  );
}
