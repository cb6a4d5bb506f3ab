import { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { ChevronDownIcon, ChevronUpIcon } from '../../icons/drawings';
import { useComponentContext } from '../../theming/ComponentsContext';
import { Touchable } from '../Touchable/Touchable';
import {
  CalendarContext,
  CalendarDay,
  CalendarHeader,
  toIsoDate,
  type CalendarOptions,
  type MarkedDates,
} from './CalendarParts';
import { MonthGrid } from './MonthGrid';

interface ExpandableDatePickerProps extends CalendarOptions {
  /** Shown under the calendar. */
  children?: ReactNode;
  onDateChange: (date: string) => void;
  selectedDate?: MarkedDates;
}

/** A week strip that unfolds into a month. */
export function ExpandableDatePicker({
  children,
  onDateChange,
  selectedDate = {},
  ...options
}: ExpandableDatePickerProps) {
  const { content, styles } = useComponentContext('datePicker', options.styles);
  const [selected] = Object.keys(selectedDate);
  const [shown, setShown] = useState(() => (selected ? DateTime.fromISO(selected) : DateTime.now()));
  const [expanded, setExpanded] = useState(false);

  const from = expanded ? shown.startOf('month') : shown.minus({ days: shown.weekday % 7 });
  const to = expanded ? shown.endOf('month') : from.plus({ days: 6 });
  const Arrow = expanded ? ChevronUpIcon : ChevronDownIcon;

  const onDayPress = (date: string) => {
    setShown(DateTime.fromISO(date));
    onDateChange(date);
  };

  return (
    <View style={styles.container}>
      <CalendarContext value={{ ...options, onDayPress, selected }}>
        <CalendarHeader
          accessory={
            <Touchable
              aria-expanded={expanded}
              aria-label={content.expandAccessibilityLabel}
              onPress={() => setExpanded(!expanded)}
              style={styles.arrowButton}
            >
              <Arrow style={styles.arrow} />
            </Touchable>
          }
          from={from}
          onStep={(step) => setShown(shown.plus(expanded ? { months: step } : { weeks: step }))}
          to={to}
        />
        {expanded ? (
          <MonthGrid month={shown} />
        ) : (
          <View style={styles.week}>
            {Array.from({ length: 7 }, (_, days) => (
              <View key={days} style={{ flex: 1 }}>
                <CalendarDay date={toIsoDate(from.plus({ days }))} />
              </View>
            ))}
          </View>
        )}
      </CalendarContext>
      {children}
    </View>
  );
}
