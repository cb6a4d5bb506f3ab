import { Picker } from '@react-native-picker/picker';
import type { StyleProp, TextStyle } from 'react-native';

export interface WheelPickerProps<Value> {
  items: readonly { label: string; value: Value }[];
  value: Value | undefined;
  onChange(value: Value, index: number): void;
  enabled?: boolean;
  'aria-label': string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A wheel on iOS, a drop-down on Android and in a browser. */
export function WheelPicker<Value>({ items, value, onChange, ...props }: WheelPickerProps<Value>) {
  // By index, since a browser turns every value into text.
  const selected = items.findIndex((item) => item.value === value);
  return (
    <Picker
      {...props}
      selectedValue={Math.max(selected, 0)}
      onValueChange={(_value, index) => {
        const item = items[index];
        if (item) onChange(item.value, index);
      }}
    >
      {items.map(({ label }, index) => (
        <Picker.Item key={index} label={label} value={index} />
      ))}
    </Picker>
  );
}
