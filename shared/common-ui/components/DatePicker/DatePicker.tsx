import { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';

import { useComponentContext } from '../../theming/ComponentsContext';
import { Button } from '../Button/Button';
import {
  CalendarContext,
  CalendarHeader,
  selectedOf,
  toIsoDate,
  type CalendarOptions,
  type MarkedDates,
} from './CalendarParts';
import { MonthGrid } from './MonthGrid';

interface DatePickerProps extends CalendarOptions {
  buttonText?: string;
  /** A day of the month to open on. */
  current?: string;
  onDateChange: (date: string) => void;
  selectedDate?: MarkedDates;
  /** A press on a day then only marks it; the button reports it. */
  showActionButton?: boolean;
  testID?: string;
}

function nearestToToday({ maxDate, minDate }: CalendarOptions) {
  const today = toIsoDate(DateTime.now());
  if (minDate && today < minDate) return minDate;
  return maxDate && today > maxDate ? maxDate : today;
}

export function DatePicker({
  buttonText,
  current,
  onDateChange,
  selectedDate,
  showActionButton,
  testID,
  ...options
}: DatePickerProps) {
  const { content, styles } = useComponentContext('datePicker', options.styles);
  const [pending, setPending] = useState<string>();
  const selected = pending ?? selectedOf(selectedDate);
  const [month, setMonth] = useState(() => DateTime.fromISO(current || selected || nearestToToday(options)));

  const onDayPress = (date: string) => {
    setPending(date);
    if (!showActionButton) onDateChange(date);
  };
  const spokenDate =
    pending && DateTime.fromISO(pending, { locale: content.locale }).toLocaleString(DateTime.DATE_FULL);

  return (
    <View style={styles.container} testID={testID}>
      <CalendarContext value={{ ...options, onDayPress, selected }}>
        <CalendarHeader
          from={month.startOf('month')}
          onStep={(months) => setMonth(month.plus({ months }))}
          to={month.endOf('month')}
        />
        <MonthGrid month={month} />
      </CalendarContext>
      {showActionButton && (
        <View style={styles.button}>
          <Button
            accessibilityLabel={spokenDate && `${spokenDate} ${buttonText ?? ''}`}
            disabled={!pending}
            onPress={() => pending && onDateChange(pending)}
            testID={pending ? 'active button' : 'inactive button'}
            title={buttonText}
          />
        </View>
      )}
    </View>
  );
}
