import NativePicker from '@react-native-community/datetimepicker';

import { system } from '../system';
import type { DateTimePickerProps } from './types';

export type { DateTimePickerProps };

export function DateTimePicker({ onChange, ...props }: DateTimePickerProps) {
  return (
    <NativePicker
      {...props}
      display={system.isIOS ? 'spinner' : 'default'}
      onValueChange={(_event, value) => onChange(value)}
    />
  );
}
