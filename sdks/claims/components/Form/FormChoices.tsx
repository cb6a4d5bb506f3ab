import type { FieldValues } from 'react-hook-form';

import { CheckBox, Field, Radio, type RadioItem, Select, type SelectProps } from '@ui';

import { type FormFieldProps, useFormField } from './useFormField';

type FormSelectProps<T extends FieldValues> = FormFieldProps<T> &
  Pick<SelectProps<string>, 'items' | 'onClose' | 'pickerTitle' | 'placeholder'> & {
    onValueChange?: (value: string) => void;
  };

export function FormSelect<T extends FieldValues>({
  control,
  label,
  labelAccessory,
  name,
  onClose,
  onValueChange,
  ...select
}: FormSelectProps<T>) {
  const field = useFormField({ control, name });
  return (
    <Field accessoryEnd={labelAccessory} errorMessage={field.errorMessage} label={label}>
      <Select
        {...select}
        onClose={() => {
          field.onBlur();
          onClose?.();
        }}
        onValueChange={(value) => {
          field.onChange(value);
          onValueChange?.(value);
        }}
        value={field.text}
      />
    </Field>
  );
}

export function FormRadio<T extends FieldValues>(props: FormFieldProps<T> & { items: readonly RadioItem<unknown>[] }) {
  const { errorMessage, onChange, value } = useFormField(props);
  return (
    <Field accessoryEnd={props.labelAccessory} errorMessage={errorMessage} label={props.label}>
      <Radio items={props.items} onValueChange={(chosen) => onChange(chosen)} testID={props.testID} value={value} />
    </Field>
  );
}

export function FormCheckBox<T extends FieldValues>(props: FormFieldProps<T> & { onPress?: () => void }) {
  const { errorMessage, onChange, value } = useFormField(props);
  const onPress = () => {
    props.onPress?.();
    onChange(value !== true);
  };
  return (
    <CheckBoxField
      checked={value === true}
      errorMessage={errorMessage}
      label={props.label}
      onPress={onPress}
      testID={props.testID}
    />
  );
}

interface CheckBoxFieldProps {
  checked: boolean;
  errorMessage?: string;
  label: string;
  onPress: () => void;
  testID?: string;
}

export function CheckBoxField({ errorMessage, label, ...box }: CheckBoxFieldProps) {
  return (
    <Field errorMessage={errorMessage} label={label} reverse type="checkbox">
      <CheckBox {...box} />
    </Field>
  );
}
