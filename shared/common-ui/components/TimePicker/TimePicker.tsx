/*
 * Lets a time of day be picked on three wheels: hour, minute and half of the day. The value prop
 * is parsed on each render, and a turn of one wheel reports a whole new time made of that wheel's
 * choice and the other two current parts. No time is kept here, so the parent has to pass the
 * reported one back.
 */
import { View } from 'react-native';

import { useComponentContext } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { WheelPicker } from '../WheelPicker/WheelPicker';

interface TimePickerProps {
  onValueChange: (time: string) => void;
  styles?: StyleOverrides<'timePicker'>;
  /** Such as "9:05 AM". Anything else shows as midnight. */
  value?: string;
}

/**
 * "09:05 AM" and "9:05 AM" both capture "9", which matches an entry of `HOURS`. "0:30 AM" and
 * "13:00 PM" do not match.
 */
const TIME = /^0?(1[0-2]|[1-9]):([0-5]\d) (AM|PM)$/;

const toItem = (value: string) => ({ label: value, value });
const HOURS = Array.from({ length: 12 }, (_, index) => toItem(String(index + 1)));
/**
 * Padded to two digits, "00" to "59", because `TIME` accepts no shorter minute.
 */
const MINUTES = Array.from({ length: 60 }, (_, index) => toItem(String(index).padStart(2, '0')));

export function TimePicker({ onValueChange, styles: overrides, value = '' }: TimePickerProps) {
  const { content, styles } = useComponentContext('timePicker', overrides);
  // A failed match leaves an empty array, so all three defaults apply together.
  const [, hour = '12', minute = '00', half = 'AM'] = TIME.exec(value) ?? [];
  // Only the labels follow the content; the values stay "AM" and "PM", so a reported time can be
  // parsed again by `TIME`.
  const halves = [
    { label: content.am, value: 'AM' },
    { label: content.pm, value: 'PM' },
  ];

  return (
    <View style={styles.container}>
      <WheelPicker
        accessibilityLabel={content.hour}
        items={HOURS}
        onValueChange={(next) => onValueChange(`${next}:${minute} ${half}`)}
        styles={styles.wheelPicker}
        value={hour}
      />
      <WheelPicker
        accessibilityLabel={content.minute}
        items={MINUTES}
        onValueChange={(next) => onValueChange(`${hour}:${next} ${half}`)}
        styles={styles.wheelPicker}
        value={minute}
      />
      <WheelPicker
        accessibilityLabel={content.half}
        items={halves}
        onValueChange={(next) => onValueChange(`${hour}:${minute} ${next}`)}
        styles={styles.wheelPicker}
        value={half}
      />
    </View>
  );
}
