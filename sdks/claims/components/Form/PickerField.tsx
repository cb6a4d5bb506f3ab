import { Keyboard } from 'react-native';

import type { Icon } from '@core/models';
import { Pressable } from '@platform/pressable';
import { Field, type FieldProps, Input } from '@ui';

import { IconButton } from './IconButton';

interface PickerFieldProps {
  buttonLabel: string;
  buttonTestID?: string;
  errorMessage?: string;
  icon: Icon;
  label: string;
  labelAccessory?: FieldProps['accessoryEnd'];
  onOpen: () => void;
  placeholder: string;
  testID?: string;
  value: string;
}

/** A field that is filled by a picker, never by typing. */
export function PickerField(props: PickerFieldProps) {
  const { buttonLabel, buttonTestID, errorMessage, icon, label, labelAccessory, onOpen, ...input } = props;

  function open() {
    Keyboard.dismiss();
    onOpen();
  }

  return (
    <Field accessoryEnd={labelAccessory} errorMessage={errorMessage} label={label}>
      {/* A finger may press anywhere on the field; a screen reader has the button. */}
      <Pressable accessible={false} onPress={open} tabIndex={-1}>
        <Input
          {...input}
          accessoryEnd={<IconButton icon={icon} label={buttonLabel} onPress={open} testID={buttonTestID} />}
          editable={false}
          pointerEvents="none"
        />
      </Pressable>
    </Field>
  );
}
